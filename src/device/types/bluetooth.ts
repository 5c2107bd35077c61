export type AdapterState = 'poweredOn' | 'poweredOff';

export interface RadioEvents {
  /** One advertisement in hexadecimal, and its signal strength. */
  beacon: { message: string; rssi?: number };
  state: AdapterState;
}
