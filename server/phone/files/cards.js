const select = document.querySelector('#cardOnReader');
const NONE = 'none';

let phone;

export const showCard = given => {
  phone = given;
  select.value = phone.state.cardOnReader ?? NONE;
};

select.addEventListener('change', () => phone.putOnReader(select.value === NONE ? null : select.value));

const answer = await fetch('/phone/cards');
for (const { name, content } of await answer.json()) select.add(new Option(name, content));
if (phone) showCard(phone);
