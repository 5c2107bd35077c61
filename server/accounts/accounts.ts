import type { World } from '../world';
import { accountOf, residents } from './kinds';
import type { Account, Accounts, Identity, Kind } from './types';

/** All accounts, in memory: changes last until the process ends. */
export const createAccounts = (world: World): Accounts => {
  const initialAccounts = new Map<string, () => Account>();
  const accounts = new Map<string, Account>();
  /** Never reused: a token from before a reset must not open somebody else's account. */
  let lastNumber = Object.keys(residents).length;

  const add = (kind: Kind, identity: Identity, number: number) => {
    const birth = () => accountOf(world, kind, identity, number);
    const account = birth();
    initialAccounts.set(account.id, birth);
    accounts.set(account.id, account);
    return account;
  };
  const settle = () => {
    initialAccounts.clear();
    accounts.clear();
    for (const [index, kind] of (Object.keys(residents) as Kind[]).entries())
      add(kind, residents[kind], index + 1);
  };
  settle();

  const all = () => [...initialAccounts.keys()].flatMap(id => accounts.get(id) ?? []);
  const sameAddress = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();
  return {
    all,
    find: id => accounts.get(id),
    open: (kind, identity) =>
      all().find(({ email }) => sameAddress(email, identity.email)) ?? add(kind, identity, (lastNumber += 1)),
    close: id => void accounts.delete(id),
    reset(id) {
      if (id === undefined) settle();
      const birth = id === undefined ? undefined : initialAccounts.get(id);
      if (birth) accounts.set(id!, birth());
      return id === undefined || Boolean(birth);
    },
  };
};
