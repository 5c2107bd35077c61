const permissions = {
  location: 'Location while open',
  locationAlways: 'Location always',
  notifications: 'Notifications',
  bluetooth: 'Bluetooth',
};
const statuses = {
  '': 'As in browser',
  granted: 'Allowed',
  denied: 'Not allowed yet',
  blocked: 'Blocked',
};
const answers = { granted: 'Allow', denied: 'Refuse' };

const choose = (options, labels, onChange) => {
  const select = document.createElement('select');
  select.setAttribute('aria-labelledby', labels);
  for (const [value, text] of Object.entries(options)) select.add(new Option(text, value));
  select.addEventListener('change', () => onChange(select.value));
  return select;
};

let phone;

const rows = Object.entries(permissions).map(([permission, name]) => {
  const row = document.querySelector('#permissions').insertRow();
  const head = document.createElement('th');
  head.scope = 'row';
  head.id = permission;
  head.textContent = name;
  const status = choose(statuses, `${permission} now`, value =>
    phone.setPermission(permission, value || undefined),
  );
  const answer = choose(answers, `${permission} asked`, value => phone.answerNext(permission, value));
  row.append(head);
  row.insertCell().append(status);
  row.insertCell().append(answer);
  return { permission, status, answer };
});

export const showPermissions = given => {
  phone = given;
  for (const { permission, status, answer } of rows) {
    status.value = phone.state.permissions[permission] ?? '';
    answer.value = phone.state.answers[permission] ?? 'granted';
  }
};
