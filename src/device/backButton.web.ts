import { onPhonePress } from './simulated/phone';

const handlers: (() => boolean)[] = [];

export const addBackButtonListener = (handler: () => boolean) => {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
};

const isTaken = () => handlers.toReversed().some(handler => handler());

onPhonePress('back', () => {
  if (!isTaken()) history.back();
});

// The browser's own Back button, where the browser reports it in time. The app's own steps through its history are
// not `userInitiated`. Browsers only allow one press to be cancelled: the second in a row always works.
window.navigation?.addEventListener('navigate', event => {
  const { navigationType, userInitiated, cancelable, destination } = event;
  if (navigationType !== 'traverse' || !userInitiated || !cancelable) return;
  const isBack = destination.index < (window.navigation.currentEntry?.index ?? 0);
  if (isBack && isTaken()) event.preventDefault();
});
