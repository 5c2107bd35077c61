import { createHash, randomInt } from 'node:crypto';
import type { Account, Accounts } from '../accounts';
import { isRepeatedRequest } from '../repeatedRequest';
import type { Clock } from '../world';
import { DAY, MINUTE } from '../world/time';
import { tariffOf, tariffs } from './catalogue';
import { firstWallet } from './firstWallet';
import { createKeyChain } from './keys';
import type { JointContract, JointOrder, JointWallet } from './types';
import { newWalletId } from './walletId';

/** The time for transfers to another operator. */
const TRANSFER = 60 * MINUTE;
/** A ride that was started in time may be finished. */
const LAST_RIDE = 90 * MINUTE;
const VALID_FOR = 365 * DAY;
export const ROOM = 8;

export const networks = { ZERL: 1, QUVA: 2, RV: 3, WOV: 4 };

/** An error of the partner's software. The app knows some of its numbers. */
export class JointRefusal extends Error {
  constructor(message: string, number: number) {
    super(`${message} (errorCode=${number})`);
  }
}
const UNKNOWN_WALLET = 3;
const WRONG_ZONE = 21;

const digits = (count: number) => Array.from({ length: count }, () => randomInt(10)).join('');

const isInUse = ({ firstValidatedAt }: JointContract, now: number) =>
  firstValidatedAt !== undefined && now < firstValidatedAt + LAST_RIDE;

interface Validation {
  serialNumber: string;
  networkId: number;
  key: string;
  firstName: string;
  lastName: string;
  /** The code that was scanned in the vehicle, if the operator needs it. */
  scanned?: string;
}

/** The service of the joint ticket. It only knows wallets, not accounts. */
export const createJointOffice = (
  clock: Clock,
  accounts: Accounts,
  isPaid: (transactionId: string) => boolean,
) => {
  const keys = createKeyChain();
  const ownerOf = (walletId: string) =>
    accounts.all().find(({ galtiroWalletId }) => Boolean(walletId) && galtiroWalletId === walletId);

  const walletIn = (owner: Account): JointWallet | undefined => {
    const now = clock.now();
    // Created on first use, so that its times are relative to that.
    if (owner.kind === 'joint') owner.jointWallet ??= firstWallet(now);
    const wallet = owner.jointWallet;
    if (!wallet) return undefined;
    wallet.contracts = wallet.contracts.filter(
      contract => isInUse(contract, now) || (contract.ridesLeft > 0 && contract.expires > now),
    );
    return wallet;
  };
  const walletOf = (walletId: string): JointWallet => {
    const owner = ownerOf(walletId);
    const wallet = owner && walletIn(owner);
    if (!wallet) throw new JointRefusal('Unknown wallet', UNKNOWN_WALLET);
    return wallet;
  };
  const give = (wallet: JointWallet, tariffId: number) =>
    wallet.contracts.push({
      serialNumber: digits(10),
      tariffId,
      ridesLeft: tariffOf(tariffId).article.nbOfTicket,
      expires: clock.now() + VALID_FOR,
    });

  const checkVehicle = (tariffId: number, scanned?: string) => {
    if (!scanned) throw new JointRefusal('No vehicle was scanned', 17);
    const isFar = scanned.endsWith('/far');
    if (isFar && tariffId < 2100) throw new JointRefusal('Not valid in this zone', WRONG_ZONE);
  };

  const office = {
    publicKeyOf: keys.publicKeyOf,

    /** Returns the account's wallet id, and creates it on first use. */
    issueWallet: (account: Account) => (account.galtiroWalletId ??= newWalletId()),

    connect: (walletId: string) => void walletOf(walletId),

    create(walletId: string) {
      const owner = ownerOf(walletId);
      if (!owner) throw new JointRefusal('Unknown wallet', UNKNOWN_WALLET);
      owner.jointWallet ??= { contracts: [], orders: [] };
    },

    /** Also true while a paid order isn't delivered yet. */
    holdsTickets(account: Account) {
      const { contracts = [], orders = [] } = walletIn(account) ?? {};
      return (
        contracts.length > 0 ||
        orders.some(({ isLoaded, transactionId }) => !isLoaded && isPaid(transactionId))
      );
    },
    contractsOf: (walletId: string) => walletOf(walletId).contracts,
    inUse: (walletId: string) =>
      walletOf(walletId).contracts.filter(contract => isInUse(contract, clock.now())),
    /** The number of free places. An unused phone has all of them. */
    roomOf: (walletId: string) => (walletId ? Math.max(0, ROOM - walletOf(walletId).contracts.length) : ROOM),

    order(walletId: string, articleCode: string, quantity: number): JointOrder {
      const wallet = walletOf(walletId);
      const tariff = tariffs.find(({ article }) => article.articleCode === articleCode);
      if (!tariff) throw new JointRefusal('Unknown article', 5);
      if (!Number.isInteger(quantity) || quantity < 1 || quantity > ROOM - wallet.contracts.length)
        throw new JointRefusal('The wallet cannot hold this many', 6);
      const { tariffId } = tariff;
      const repeated = wallet.orders.findLast(
        one => one.tariffId === tariffId && one.quantity === quantity && isRepeatedRequest(clock, one.at),
      );
      if (repeated) return repeated;
      const order: JointOrder = {
        transactionId: digits(12),
        at: clock.now(),
        tariffId,
        quantity,
        price: tariff.article.price * quantity,
        isLoaded: false,
      };
      wallet.orders.push(order);
      return order;
    },

    orderOf: (account: Account, transactionId: string) =>
      account.jointWallet?.orders.find(order => order.transactionId === transactionId),

    /** Delivers a paid order to the wallet, once. */
    load(walletId: string, transactionId: string) {
      const wallet = walletOf(walletId);
      const order = wallet.orders.find(one => one.transactionId === transactionId);
      if (!order) throw new JointRefusal('Unknown order', 7);
      if (order.isLoaded) return;
      if (!isPaid(transactionId)) throw new JointRefusal('This order is not paid', 8);
      if (order.quantity > ROOM - wallet.contracts.length) throw new JointRefusal('The wallet is full', 9);
      order.isLoaded = true;
      for (let count = 0; count < order.quantity; count += 1) give(wallet, order.tariffId);
    },

    validate(walletId: string, asked: Validation) {
      const { serialNumber, networkId, key, firstName, lastName, scanned } = asked;
      const now = clock.now();
      const contract = walletOf(walletId).contracts.find(one => one.serialNumber === serialNumber);
      if (!contract) throw new JointRefusal('Unknown contract', 10);
      if (!Object.values(networks).includes(networkId)) throw new JointRefusal('Unknown network', 11);
      if (networkId === networks.WOV) checkVehicle(contract.tariffId, scanned);
      const wantsNames = networkId === networks.RV || networkId === networks.ZERL;
      if (wantsNames && [firstName, lastName].some(text => !keys.open(networkId, { key, text })))
        throw new JointRefusal('Whose ticket is this?', 12);
      const { firstValidatedAt } = contract;
      if (firstValidatedAt === undefined || now >= firstValidatedAt + TRANSFER) {
        if (contract.ridesLeft < 1) throw new JointRefusal('No ride is left', 14);
        contract.ridesLeft -= 1;
        contract.firstValidatedAt = now;
      }
      contract.networkId = networkId;
    },

    /** The ticket's code; gates only accept the newest one. */
    codeOf(walletId: string, { serialNumber, networkId }: JointContract, changesEvery?: number) {
      const turn = changesEvery ? Math.floor(clock.now() / changesEvery) : 0;
      const seal = createHash('sha256')
        .update(`${walletId}/${serialNumber}/${turn}`)
        .digest('hex')
        .slice(0, 12);
      return `TOLVIA/${networkId}/${serialNumber}/${seal}`;
    },
  };
  return office;
};

export type JointOffice = ReturnType<typeof createJointOffice>;
