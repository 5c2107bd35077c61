import { recordAction } from './simulated/phone';

const OF_THE_PHONE = 0.5;
let brightness = OF_THE_PHONE;

export const getBrightness = async (): Promise<number> => brightness;

// Pages can't change the brightness: it is only recorded in the simulated phone.
export const setBrightness = async (to: number): Promise<void> => {
  brightness = to;
  recordAction('brightness', to);
};

export const giveBackBrightness = (_before: number): Promise<void> => setBrightness(OF_THE_PHONE);
