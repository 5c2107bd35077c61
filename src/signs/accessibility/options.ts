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
  /** Follows the text in a screen reader's sentence. */
  pause: string;
}

const WHEELCHAIR = 'MOTORISCHE_BEPERKING';
const WITH_ASSISTANCE = 'MOTORISCH_MET_ASSIST';

const options: Option[] = [
  { code: WITH_ASSISTANCE, text: 'wheelchair_assistance', Icon: WheelchairAssistanceChanged, pause: ',' },
  { code: WHEELCHAIR, text: 'wheelchair', Icon: WheelchairChanged, pause: ', ' },
  { code: 'VISUELE_BEPERKING', text: 'visually_impaired', Icon: VisuallyImpairedChanged, pause: ' ' },
];

/** Leaves out "with assistance" where a wheelchair user can also get on without it. */
export const accessibilityOptionsOf = (codes?: string[] | null) =>
  options.filter(
    ({ code }) => codes?.includes(code) && !(code === WITH_ASSISTANCE && codes.includes(WHEELCHAIR)),
  );
