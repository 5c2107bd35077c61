import { createCompany } from '../company';
import { createMailbox } from './mailbox';

test('only the link in a letter confirms an address', async () => {
  const { accounts, world } = createCompany();
  const mailbox = createMailbox(world.clock, accounts);
  const account = accounts.all().find(({ kind }) => kind === 'unverified')!;
  mailbox.askToConfirm(account);
  expect(mailbox.confirm('guessed')).toBe(false);
  expect(account.emailVerified).toBe(false);
  expect(mailbox.confirm(mailbox.letters()[0]!.id)).toBe(true);
  expect(account.emailVerified).toBe(true);
});
