import type { Phone } from '../phone/startPhone';
import { signIn, signInAndBuy } from './phoneShopping';
import { readDrawnCode } from './readCode';
import { openAccount } from './shopping';
import { expect, test } from './startApp';

/** Opens a stop near the phone on the first visit, which asks how to show departures. */
const openStop = async (phone: Phone) => {
  await phone.press('Skip');
  await phone.press('Accept all');
  await phone.press('Stop Stadsplein perron A');
  await phone.press('Close');
};

for (const system of ['android', 'ios'] as const) {
  test.describe(system, () => {
    test.use({ system });

    test('the app starts without a connection', async ({ startApp }) => {
      const phone = await startApp({ isOnline: false });
      await phone.press('Skip');
      await phone.see('Follow your ride');
    });

    test('who has signed in stays signed in after a restart', async ({ startApp }) => {
      const before = await startApp();
      await signIn(before, 'Noor Claes');
      await before.see('Favorite stops');
      const phone = await startApp();
      await phone.see('Favorite stops');
      await phone.press('More Tab');
      await phone.press('Profile');
      await phone.see('noor@ravelo.example');
    });

    test('a stop near the phone shows what leaves next', async ({ startApp }) => {
      const phone = await startApp();
      await openStop(phone);
      await phone.see(/\[button\] (bus|tram) .* will be departing in/);
      // The name that the sheet's library would give it for screen readers, in every language.
      expect(phone.native.readScreen()).not.toContain('Bottom Sheet');
    });

    test('a map two screens below leaves the memory, and comes back as it was', async ({ startApp }) => {
      const phone = await startApp();
      await openStop(phone);
      await phone.press('bus 12');
      await phone.see('Vismarkt');
      const [first] = phone.native.readMaps();
      await phone.press('Vismarkt');
      await expect.poll(phone.native.readMaps).not.toContainEqual(first);
      await phone.press('Back');
      await expect.poll(phone.native.readMaps).toContainEqual(first);
    });

    test('a link starts the app at its stop', async ({ startApp }) => {
      const before = await startApp();
      await before.press('Skip');
      await before.press('Accept all');
      await before.see('Follow your ride');
      const phone = await startApp({ link: 'ravelo://stop/303011' });
      // The first visit to a stop asks this.
      await phone.see('How do you prefer to see arrivals?');
    });

    test('a running ticket shows its code without a connection', async ({ startApp, control }) => {
      await openAccount(control, 'tickets');
      const before = await startApp();
      await signIn(before, 'Mila Goossens');
      await before.press('Products');
      await before.see('Show QR');
      const phone = await startApp({ isOnline: false });
      await phone.press('Products');
      await phone.press('Show QR');
      await phone.see('Show this QR code');
      expect(readDrawnCode(phone.native.readDrawings())).toContain('RVL1');
    });

    test('a ticket is bought and paid', async ({ startApp, control }) => {
      const { id } = await openAccount(control, 'complete');
      const phone = await startApp();
      await signInAndBuy(phone);
      await phone.press('Pay with 1111: is accepted');
      await phone.see('Purchased - 1 ticket');
      expect((await control('account', { id }))!.tickets).toHaveLength(1);
    });
  });
}
