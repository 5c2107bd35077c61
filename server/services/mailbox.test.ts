import { createCompany } from '../company';
import { createNetwork } from '../network';
import { createWorld } from '../world';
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

test('a name in a letter is text, whatever somebody calls themselves', async () => {
  const network = await createNetwork({ webRoot: 'server', control: true, world: createWorld() });
  const person = { givenName: '<script>', familyName: 'x', email: 'x@ravelo.example' };
  await network.inject({
    method: 'POST',
    url: '/control/newAccount',
    headers: { host: 'localhost' },
    payload: { kind: 'new', ...person },
  });
  const page = await network.inject({ url: '/mailbox', headers: { host: 'localhost' } });
  expect(page.statusCode).toBe(200);
  expect(page.body).not.toContain('<b><script>');
  await network.close();
});
