import { createElement } from 'react';
import { View } from 'react-native';
import type { SuggestionType } from '@/backend/graphqlOperations';
import { asOneElement } from '@/shared/accessibilityProps';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { fillsRow } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { clockTime } from '@/signs/departures';
import { getRoutePlannerIcon } from '../icons/getRoutePlannerIcon';
import { HORIZONTAL_STEP_MARGIN, TimelineContainer } from '../timeline/Timeline';

interface Props {
  type: 'start' | 'end';
  title: string;
  timestamp?: string | null;
  isCurrentLocation: boolean;
  suggestionType?: SuggestionType | null;
  isFavorite: boolean;
  /** The traveller is nearest to this place. */
  active: boolean;
  /** The traveller is following this route. */
  routeIsActive: boolean;
}

const useStyles = createStyleSheetHook('startendstep', ({ routeplanner }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: HORIZONTAL_STEP_MARGIN,
    minHeight: 56,
  },
  picture: { width: 32, height: 32, marginTop: 12 },
  ring: {
    width: 24,
    height: 24,
    marginTop: 16,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: routeplanner.dottedColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: routeplanner.timeLineLocationMarker },
  name: { ...fillsRow, paddingVertical: 17, paddingRight: 12 },
  time: { marginLeft: 'auto', paddingVertical: 17, paddingRight: 12 },
}));

const spoken = ({ type, title, isCurrentLocation }: Props, time: string) => {
  const words =
    type === 'start'
      ? [
          t('acc_route_detail_start', { departureTs: time }),
          isCurrentLocation
            ? t('acc_route_detail_start_current_location')
            : t('acc_route_detail_start_from', { location: title }),
        ]
      : [
          t('acc_route_detail_end', { arrivalTs: time }),
          isCurrentLocation
            ? t('acc_route_detail_end_current_location')
            : t('acc_route_detail_end_at', { location: title }),
        ];
  return words.join(' ');
};

/** Splits "Station Street 4, Riverton" into address and town. */
const splitTitle = (title: string) => {
  const comma = title.indexOf(',');
  return comma < 0 ? [title, ''] : [title.slice(0, comma), title.slice(comma + 1).trim()];
};

/** The start or end of a route. */
export const StartEndStep = (props: Props) => {
  const { title, timestamp, isCurrentLocation, suggestionType, isFavorite, active, routeIsActive } = props;
  const styles = useStyles();
  const time = clockTime(timestamp);
  const [name, rest] = splitTitle(title);
  return (
    <View {...asOneElement(spoken(props, time))} style={styles.row}>
      <TimelineContainer>
        {routeIsActive ? (
          <View style={styles.ring}>{active && <View testID="traveller" style={styles.dot} />}</View>
        ) : (
          createElement(getRoutePlannerIcon({ type: suggestionType, isCurrentLocation, isFavorite }), {
            style: styles.picture,
          })
        )}
      </TimelineContainer>
      <Text large bold style={styles.name}>
        {name}
        {rest && <Text small light>{` ${rest}`}</Text>}
      </Text>
      <Text large medium style={styles.time}>
        {time}
      </Text>
    </View>
  );
};
