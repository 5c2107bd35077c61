import type { World } from '../world';
import { accountOf, residents } from './kinds';
import type { Account, Accounts, Identity, Kind } from './types';

/** Everybody's accounts, in memory: what they change stays changed until the process ends. */
export const createAccounts = (world: World): Accounts => {
  const births = new Map<string, () => Account>();
  const living = new Map<string, Account>();
  /** Never given twice, or a login from before a reset would open the account of somebody else. */
  let lastNumber = Object.keys(residents).length;

  const add = (kind: Kind, identity: Identity, number: number) => {
    const birth = () => accountOf(world, kind, identity, number);
    const account = birth();
    births.set(account.id, birth);
    living.set(account.id, account);
    return account;
  };
  const settle = () => {
    births.clear();
    living.clear();
    for (const [index, kind] of (Object.keys(residents) as Kind[]).entries())
      add(kind, residents[kind], index + 1);
  };
  settle();

  const all = () => [...births.keys()].flatMap(id => living.get(id) ?? []);
  const sameAddress = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();
  return {
    all,
    find: id => living.get(id),
    open: (kind, identity) =>
      all().find(({ email }) => sameAddress(email, identity.email)) ?? add(kind, identity, (lastNumber += 1)),
    close: id => void living.delete(id),
    reset(id) {
      if (id === undefined) settle();
      const birth = id === undefined ? undefined : births.get(id);
      if (birth) living.set(id!, birth());
      return id === undefined || Boolean(birth);
    },
  };
};
