import { onPhonePress } from './simulated/phone';

const handlers: (() => boolean)[] = [];

export const addBackButtonListener = (handler: () => boolean) => {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
};

onPhonePress('back', () => {
  const isTaken = handlers.toReversed().some(handler => handler());
  if (!isTaken) history.back();
});
