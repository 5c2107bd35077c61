import type { Detour, DetourV2, Stop } from '@/backend/graphqlOperations';
import { getPropertyForLanguage, t } from '@/utils/translate';

type AnyDetour = Detour | DetourV2;

export const isV2 = (detour: AnyDetour): detour is DetourV2 => detour.__typename === 'DetourV2';

export const titleOf = (detour: AnyDetour) =>
  getPropertyForLanguage(isV2(detour) ? detour.title : detour.detourTitle) || '';

/** All dates for screen readers, current ones first. */
export const spokenDates = ({ activeDates, futureDates }: DetourV2, separator: string) =>
  [...(activeDates ?? []), ...(futureDates ?? [])]
    .map(({ accessibilityLabel }) => getPropertyForLanguage(accessibilityLabel))
    .join(separator);

/** Lists each line once, not each direction. */
const numbersOf = ({ affectedLines }: AnyDetour) => [
  ...new Set((affectedLines ?? []).map(({ numberPublic }) => numberPublic)),
];
const isOne = (detour: AnyDetour) => numbersOf(detour).length === 1;

/** The text before the affected lines, in Markdown. */
export const affectedText = (detour: AnyDetour, stop?: Stop | null) => {
  if (!stop) return t(isOne(detour) ? 'detour_card_impacted_line' : 'detour_card_impacted_lines');
  const key = isOne(detour) ? 'detour_card_stop_not_served_by_line' : 'detour_card_stop_not_served_by_lines';
  return t(key, { stopName: stop.name ?? '' });
};

export const detourCardLabel = (detour: AnyDetour, stop?: Stop | null) => {
  const values = {
    detourTitle: titleOf(detour),
    date: isV2(detour) ? spokenDates(detour, ',') : getPropertyForLanguage(detour.dateBadgeAccessible) || '',
    lineNumbers: numbersOf(detour).join(', '),
  };
  if (!stop) {
    return t(isOne(detour) ? 'acc_detour_card_impacted_line' : 'acc_detour_card_impacted_lines', values);
  }
  const key = isOne(detour)
    ? 'acc_detour_card_stop_not_served_by_line'
    : 'acc_detour_card_stop_not_served_by_lines';
  return t(key, { ...values, stopName: stop.name ?? '' });
};
