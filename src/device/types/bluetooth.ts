/** "poweredOn" is the only state in which anything can be heard. */
export type AdapterState = 'poweredOn' | 'poweredOff';

export interface RadioEvents {
  /** One advertisement, in hexadecimal text, and how strong it came in. */
  beacon: { message: string; rssi?: number };
  state: AdapterState;
}
