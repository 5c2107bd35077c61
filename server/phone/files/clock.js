const ZONE = 'Europe/Brussels';
const clock = document.querySelector('#clock');
const time = document.querySelector('#time');
const rate = document.querySelector('#rate');
const shown = new Intl.DateTimeFormat('en-GB', { dateStyle: 'full', timeStyle: 'medium', timeZone: ZONE });

/** The server's time and speed, and when they were received. */
let known;

const control = async (command, input = {}) => {
  const answer = await fetch(`/control/${command}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(input),
  });
  if (!answer.ok) throw new Error(`/control/${command} answered ${answer.status}`);
  return answer.json();
};

const learn = state => {
  known = { now: Date.parse(state.now), rate: state.rate, at: performance.now() };
  rate.value = String(state.rate);
};

const now = () => Math.round(known.now + (performance.now() - known.at) * known.rate);

const tick = () => {
  clock.textContent = shown.format(now());
};

/** The clock of the app in the frame. It must follow the server's, so that both have the same "now". */
let watch;

/** The app's clock is new after each of its starts. */
const setWatch = phone => {
  if (phone.Date === watch) return;
  watch = new Proxy(phone.Date, {
    construct: (date, parts, made) => Reflect.construct(date, parts.length ? parts : [now()], made),
    get: (date, name) => (name === 'now' ? now : date[name]),
  });
  phone.Date = watch;
};

/** The offset of the town's time zone from UTC. */
const offsetAt = moment => {
  const wall = new Date(moment).toLocaleString('sv-SE', { timeZone: ZONE });
  return Date.parse(`${wall.replace(' ', 'T')}Z`) - moment;
};

export const keepClock = async frame => {
  try {
    learn((await control('state')).clock);
  } catch {
    clock.hidden = true;
    for (const field of document.querySelectorAll('#town label, #today')) field.hidden = true;
    document.querySelector('#noControl').hidden = false;
    return;
  }
  setInterval(tick, 250);
  tick();
  // Often, so that it is set before the app first reads the time.
  setInterval(() => setWatch(frame.contentWindow), 10);

  time.addEventListener('change', async () => {
    if (!time.value) return;
    const wall = Date.parse(`${time.value}Z`);
    const now = wall - offsetAt(wall - offsetAt(wall));
    learn(await control('clock', { now: new Date(now).toISOString() }));
  });
  rate.addEventListener('change', async () => learn(await control('clock', { rate: Number(rate.value) })));
  document.querySelector('#today').addEventListener('click', async () => {
    await control('reset', { only: 'clock' });
    learn((await control('state')).clock);
  });
};
