/** A ticket or bundle in a wallet. */
export interface JointContract {
  serialNumber: string;
  tariffId: number;
  ridesLeft: number;
  expires: number;
  /** When the current ride began, and the operator that has validated it last. */
  firstValidatedAt?: number;
  networkId?: number;
}

export interface JointOrder {
  transactionId: string;
  at: number;
  tariffId: number;
  quantity: number;
  /** In cents, in total. */
  price: number;
  isLoaded: boolean;
}

/** Created when a phone connects for the first time. */
export interface JointWallet {
  contracts: JointContract[];
  orders: JointOrder[];
}
