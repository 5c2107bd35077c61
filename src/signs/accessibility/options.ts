import {
  VisuallyImpairedChanged,
  WheelchairAssistanceChanged,
  WheelchairChanged,
  type Icon,
} from '@/shared/icons';
import type { TextKey } from '@/utils/translate';

interface Option {
  code: string;
  text: TextKey;
  Icon: Icon;
  /** Separates the option from the next one in a screen reader's sentence. */
  pause: string;
}

const WHEELCHAIR = 'MOTORISCHE_BEPERKING';
const WITH_ASSISTANCE = 'MOTORISCH_MET_ASSIST';

const options: Option[] = [
  { code: WITH_ASSISTANCE, text: 'wheelchair_assistance', Icon: WheelchairAssistanceChanged, pause: ',' },
  { code: WHEELCHAIR, text: 'wheelchair', Icon: WheelchairChanged, pause: ', ' },
  { code: 'VISUELE_BEPERKING', text: 'visually_impaired', Icon: VisuallyImpairedChanged, pause: ' ' },
];

/** Drops "with assistance" if the stop is also accessible without it. */
export const accessibilityOptionsOf = (codes?: string[] | null) =>
  options.filter(
    ({ code }) => codes?.includes(code) && !(code === WITH_ASSISTANCE && codes.includes(WHEELCHAIR)),
  );
