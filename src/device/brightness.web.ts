import { recordAction } from './simulated/phone';

const OF_THE_PHONE = 0.5;
let brightness = OF_THE_PHONE;

export const getBrightness = async (): Promise<number> => brightness;

// No page can light the screen: the simulated phone tells what it would have done.
export const setBrightness = async (to: number): Promise<void> => {
  brightness = to;
  recordAction('brightness', to);
};

export const giveBackBrightness = (_before: number): Promise<void> => setBrightness(OF_THE_PHONE);
