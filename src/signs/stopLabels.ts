import { useCallback } from 'react';
import type { Line, Stop, StopPassage } from '@/backend/graphqlOperations';
import { useSplitAndSortLines } from './useSplitAndSortLines';
import { t } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';
import { accessibilityOptionsOf } from './accessibility/options';
import { getBadgesAccessibilityLabel } from './badges';
import { getShortStopAccessibilityLabel } from './departureAccessibilityLabels';

interface StopLabelOptions {
  stop?: Stop | null;
  /** Adds the distance from the traveller. */
  announceDistance?: boolean;
  /** Adds the distance from this stop instead. */
  stopDistanceReference?: Stop | null;
  announceBadge?: boolean;
  announceLines?: boolean;
  announceAddress?: boolean;
}

export const getAccessibleOptionsLabel = (codes?: string[] | null) => {
  const options = accessibilityOptionsOf(codes).map(({ text, pause }) => t(text) + pause);
  return options.length ? `${t('acc_accessibility_info_accessible_for')} ${options.join('')}` : '';
};

const numberOf = ({ numberPublic, description }: Line) =>
  numberPublic === 'Flex' ? `${t('flex_screen_title')} ${description ?? ''}` : (numberPublic ?? '');

const spokenLines = (summary: Line[], others: Line[]) => {
  const directions = t('acc_stop_card_label_directions', {
    lineTranslation: t(summary.length > 1 ? 'acc_stop_card_lines' : 'acc_stop_card_line'),
    lines: summary.map(numberOf).join(', '),
  });
  const more = t('acc_stop_card_label_lines', {
    others: others.length,
    lineTranslation: t('acc_stop_card_lines'),
  });
  return `${directions} ${others.length > 1 ? more : ''}`;
};

const spokenDistance = (distance: number, reference?: Stop | null) => {
  if (reference) {
    const stopName = reference.name ?? '';
    return distance === 0
      ? t('acc_nearby_stop_same_location_as_stop_label', { stopName })
      : t('acc_nearby_stop_distance_from_stop_label', { distance, stopName });
  }
  return distance === 0
    ? t('acc_nearby_stop_same_location_label')
    : t('acc_nearby_stop_distance_from_location_label', { distance });
};

/** Returns a function that creates the complete label of a stop card. */
export const useStopAccessibilityLabel = () => {
  const splitAndSortLines = useSplitAndSortLines();
  return useCallback(
    ({
      stop,
      announceDistance = false,
      stopDistanceReference,
      announceBadge = true,
      announceLines = true,
      announceAddress = false,
    }: StopLabelOptions) => {
      if (!stop) return undefined;
      const { linesSummary, linesExpanded } = splitAndSortLines(stop.lines ?? []);
      const tellsDistance = (announceDistance || stopDistanceReference) && isPresent(stop.distance);
      const pieces = [
        t('acc_stop_card_label_stop', { description: stop.name ?? '' }),
        announceAddress && stop.address ? `${t('acc_on_address')} ${stop.address}` : '',
        t('acc_stop_card_label_destinations', { destinations: (stop.destinations ?? []).join(', ') }),
        announceLines ? spokenLines(linesSummary, linesExpanded) : '',
        tellsDistance ? spokenDistance(stop.distance ?? 0, stopDistanceReference) : '',
        announceBadge ? getBadgesAccessibilityLabel(stop.badges) : '',
      ];
      const options = getAccessibleOptionsLabel(stop.accessibility);
      return `${pieces.join(' ')}${options && `, ${options}`} ${t('stop_number')} ${stop.id}`;
    },
    [splitAndSortLines],
  );
};

/** `passages` is undefined until they are known. */
export const getStopPassagesAccessibleLabel = ({ name }: Stop, passages?: StopPassage[]) => {
  if (!passages) return t('acc_search_result_loading_hint');
  const stopName = name ?? '';
  if (!passages.length) return t('acc_next_stop_passage_empty', { stopName });
  const intro = t(passages.length === 1 ? 'acc_next_stop_passage' : 'acc_next_stop_passages', { stopName });
  return `${intro} ${passages.map(getShortStopAccessibilityLabel).join(', ')}`;
};
