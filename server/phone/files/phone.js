import { keepClock } from './clock.js';
import { showPermissions } from './permissions.js';
import { showDeeds, showNotifications } from './shown.js';
import { showCard } from './cards.js';
import { showVehicles } from './vehicles.js';

const frame = document.querySelector('#app');
const all = selector => [...document.querySelectorAll(selector)];
const one = selector => document.querySelector(selector);

/** The simulated phone of the app in the frame; a new object after each start of the app. */
let phone;

const place = one('#place');
const language = one('#language');

const show = () => {
  const { state } = phone;
  for (const box of all('[data-switch]')) box.checked = state[box.dataset.switch];
  for (const choice of all('[data-choice]')) choice.value = state[choice.dataset.choice];
  const { position } = state;
  place.value = position ? `${position.latitude},${position.longitude}` : '';
  if (!place.value && position) place.value = 'walked';
  one('#walk').hidden = !position;
  language.value = state.languages?.[0] ?? '';
  one('#away').hidden = !state.isInBackground;
  showPermissions(phone);
  showNotifications(phone);
  showDeeds(phone);
  showVehicles(phone);
  showCard(phone);
};

/** Disables the controls until the app has started. */
const allow = hasPhone => all('.switches fieldset').forEach(group => (group.disabled = !hasPhone));
allow(false);

frame.addEventListener('load', () => {
  phone = frame.contentWindow.phone;
  allow(Boolean(phone));
  if (!phone) return;
  phone.onChange(show);
  show();
});

for (const box of all('[data-switch]')) {
  box.addEventListener('change', () => phone.change({ [box.dataset.switch]: box.checked }));
}
for (const choice of all('[data-choice]')) {
  choice.addEventListener('change', () => phone.change({ [choice.dataset.choice]: choice.value }));
}
for (const button of all('[data-press]')) {
  button.addEventListener('click', () => phone[button.dataset.press]());
}
one('[data-back-to-app]').addEventListener('click', () => phone.setInBackground(false));

place.addEventListener('change', () => {
  const [latitude, longitude] = place.value.split(',').map(Number);
  phone.setPosition(place.value ? { latitude, longitude, accuracy: 10 } : null);
});

const METRES_PER_DEGREE = 111_320;
for (const button of all('[data-walk]')) {
  button.addEventListener('click', () => {
    const [north, east] = button.dataset.walk.split(',').map(Number);
    const { latitude, longitude } = phone.state.position;
    const shrink = Math.cos((latitude * Math.PI) / 180);
    phone.setPosition({
      latitude: latitude + (north * 100) / METRES_PER_DEGREE,
      longitude: longitude + (east * 100) / METRES_PER_DEGREE / shrink,
      accuracy: 10,
    });
  });
}

language.addEventListener('change', () => phone.setLanguages(language.value ? [language.value] : null));
one('#restart').addEventListener('click', () => frame.contentWindow.location.reload());

one('#reinstall').addEventListener('click', async () => {
  // The app must close its database before that can be deleted.
  frame.src = 'about:blank';
  await new Promise(resolve => frame.addEventListener('load', resolve, { once: true }));
  const kept = localStorage.getItem('phone');
  localStorage.clear();
  if (kept) localStorage.setItem('phone', kept);
  for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
  for (const name of await caches.keys()) await caches.delete(name);
  frame.src = '/';
});

frame.src = '/';
keepClock(frame);
