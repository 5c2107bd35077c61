/** A ticket, or a bundle of them, in somebody's wallet. */
export interface JointContract {
  serialNumber: string;
  tariffId: number;
  ridesLeft: number;
  expires: number;
  /** When the ride under way began, and which company checked it last. */
  firstValidatedAt?: number;
  networkId?: number;
}

export interface JointOrder {
  transactionId: string;
  at: number;
  tariffId: number;
  quantity: number;
  /** In euro cents, for all of it. */
  price: number;
  isLoaded: boolean;
}

/** What the companies keep for somebody. It is there once a phone has made itself known. */
export interface JointWallet {
  contracts: JointContract[];
  orders: JointOrder[];
}
