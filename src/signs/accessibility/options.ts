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
  /** Stands behind the text where it is read aloud. */
  pause: string;
}

const WHEELCHAIR = 'MOTORISCHE_BEPERKING';
const WITH_ASSISTANCE = 'MOTORISCH_MET_ASSIST';

const options: Option[] = [
  { code: WITH_ASSISTANCE, text: 'wheelchair_assistance', Icon: WheelchairAssistanceChanged, pause: ',' },
  { code: WHEELCHAIR, text: 'wheelchair', Icon: WheelchairChanged, pause: ', ' },
  { code: 'VISUELE_BEPERKING', text: 'visually_impaired', Icon: VisuallyImpairedChanged, pause: ' ' },
];

/** Who can use a stop. Who gets on alone needs no word on assistance. */
export const accessibilityOptionsOf = (codes?: string[] | null) =>
  options.filter(
    ({ code }) => codes?.includes(code) && !(code === WITH_ASSISTANCE && codes.includes(WHEELCHAIR)),
  );
