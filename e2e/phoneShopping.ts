import type { Phone } from '../phone/startPhone';

/** Signs in on the first visit, and accepts all consents. */
export const signIn = async (phone: Phone, name: string) => {
  await phone.press('Sign in');
  await phone.press(name);
  await phone.press('Accept all');
};

/** Orders a ticket, up to its payment. */
export const buyHour = async (phone: Phone) => {
  await phone.press('Purchase tickets');
  await phone.press('60 minutes');
  await phone.press('Purchase 1 60 Minutes');
};

/** Signs in as Mila, and orders a ticket, up to its payment. */
export const signInAndBuy = async (phone: Phone) => {
  await signIn(phone, 'Mila Goossens');
  await phone.press('Products');
  await buyHour(phone);
};
