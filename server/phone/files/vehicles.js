const list = document.querySelector('#vehicles');
const oddities = {
  silent: 'its beacon is silent',
  frozen: 'its beacon is frozen',
};

let phone;
let around = [];
/** The vehicle in which the simulated traveller is. */
let aboard;

const place = ({ lt, ln }) => ({ latitude: lt, longitude: ln, accuracy: 10 });

const nameOf = ({ number, line }) => (line ? `${number}: line ${line}` : `${number}: without a ride`);

const toggle = (number, isHeard) => {
  const heard = phone.state.vehiclesInRange ?? around.map(vehicle => vehicle.number);
  const others = heard.filter(other => other !== number);
  phone.setVehiclesInRange(isHeard ? [...others, number] : others);
};

const rowOf = vehicle => {
  const row = document.createElement('li');
  const label = document.createElement('label');
  label.className = 'check';
  const box = document.createElement('input');
  box.type = 'checkbox';
  box.checked = phone.state.vehiclesInRange?.includes(vehicle.number) ?? true;
  box.addEventListener('change', () => toggle(vehicle.number, box.checked));
  const oddity = oddities[vehicle.health];
  label.append(box, ` ${nameOf(vehicle)}, ${vehicle.metres} m${oddity ? ` (${oddity})` : ''}`);
  const button = document.createElement('button');
  const isAboard = vehicle.number === aboard;
  button.textContent = isAboard ? 'Get off' : 'Get on';
  button.addEventListener('click', () => {
    aboard = isAboard ? undefined : vehicle.number;
    draw();
  });
  row.title = vehicle.destination ? `To ${vehicle.destination}` : '';
  row.append(label, button);
  return row;
};

const draw = () => list.replaceChildren(...around.map(rowOf));

const look = async () => {
  const { position } = phone.state;
  const query = position ? `?lt=${position.latitude}&ln=${position.longitude}` : '';
  const answer = await fetch(`/beacons/around${query}`);
  if (!answer.ok) return;
  const next = await answer.json();
  const isSame = JSON.stringify(next) === JSON.stringify(around);
  around = next;
  const vehicle = around.find(({ number }) => number === aboard);
  // When the vehicle has ended its ride, the position stays.
  if (vehicle?.metres) phone.setPosition(place(vehicle.coordinate));
  // Not while the mouse or the focus is in the list, since it would move.
  if (!isSame && !list.matches(':hover, :focus-within')) draw();
};

document.querySelector('#allVehicles').addEventListener('click', () => phone.setVehiclesInRange(null));

let known;
export const showVehicles = given => {
  const isFirst = !phone;
  phone = given;
  if (isFirst) setInterval(() => look().catch(() => undefined), 1000);
  if (known === phone.state.vehiclesInRange) return;
  known = phone.state.vehiclesInRange;
  draw();
};
