import { randomInt } from 'node:crypto';
import { DAY, MINUTE } from '../world/time';
import type { JointContract, JointWallet } from './types';

const laid = (
  contract: Partial<JointContract> & Pick<JointContract, 'tariffId' | 'expires'>,
): JointContract => ({
  serialNumber: String(randomInt(1_000_000_000, 9_999_999_999)),
  ridesLeft: 1,
  ...contract,
});

/** An active ticket of a bundle, one shortly before the end of its hour, and two that can be activated. */
export const firstWallet = (now: number): JointWallet => ({
  orders: [],
  contracts: [
    laid({
      tariffId: 2010,
      expires: now + 40 * DAY,
      ridesLeft: 6,
      firstValidatedAt: now - 20 * MINUTE,
      networkId: 3,
    }),
    laid({
      tariffId: 2101,
      expires: now + 90 * DAY,
      ridesLeft: 0,
      firstValidatedAt: now - 58 * MINUTE,
      networkId: 1,
    }),
    laid({ tariffId: 2101, expires: now + 200 * DAY }),
    laid({ tariffId: 2001, expires: now + 360 * DAY }),
  ],
});
