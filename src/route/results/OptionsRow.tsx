import styled from 'styled-components/native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { Calendar } from '@/shared/icons';
import { Options } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { columnWith, width } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { getAccessibleDateString, getDateString, getTimeString } from '@/signs/dateTimeStrings';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { getTransfers, getWalkDistance } from '../store';
import type { RouteSearchParams } from '../types';
import { getTransportTypesAsString } from './searchRequest';

interface Props {
  params: RouteSearchParams;
  onTimePress: () => void;
}

const Bar = styled.View`
  background-color: ${({ theme }) => theme.routeplanner.header.background};
`;

const Option = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 6px;
  min-height: 36px;
  padding: 6px 8px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.routeplanner.option.background};
`;

const row = {
  ...columnWith(24),
  flexDirection: 'row',
  gap: 8,
  paddingHorizontal: 24,
  paddingBottom: 12,
} as const;

/** The text would not fit. */
const isNarrow = width <= 320;

/** Buttons that show and change the time and the options. */
export const OptionsRow = ({ params, onTimePress }: Props) => {
  const navigate = useNavigate();
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const walkDistance = useAppSelector(getWalkDistance);
  const transfers = useAppSelector(getTransfers);
  const { timestamp, timestampChoice, timestampVisualisation, transports } = params;
  // Renders again on return, when "today" may be yesterday.
  useIsLookedAt();

  const choice = t(timestampChoice === 'DEPARTURE' ? 'depart' : 'arrival');
  // "Tomorrow" starts with the first departure of the day, so only an arrival shows its time.
  const isAnyTime = timestampVisualisation === 'tomorrow' && timestampChoice === 'DEPARTURE';
  const time = isAnyTime ? '' : ` - ${getTimeString(timestamp)}`;
  return (
    <Bar>
      <Bar style={row}>
        <Option
          accessibilityRole="button"
          accessibilityLabel={t('acc_routeplanner_timeheader_label', {
            departureOrArrival: choice,
            date: getAccessibleDateString(timestamp, language, timestampVisualisation),
            time: getTimeString(timestamp),
          })}
          accessibilityHint={t('acc_timeheader_edit_label')}
          onPress={onTimePress}
          style={{ flex: 1 }}
        >
          <Calendar />
          <Text small light style={{ flexShrink: 1 }}>
            {`${choice} `}
            <Text small bold>
              {getDateString(timestamp, language) + time}
            </Text>
          </Text>
        </Option>
        <Option
          accessibilityRole="button"
          accessibilityLabel={t('acc_route_options_options_label', {
            options: getTransportTypesAsString(transports),
            walkDistance,
            transfers,
          })}
          accessibilityHint={t('acc_routeplanner_transports_picker_change')}
          onPress={() => navigate(Screens.ROUTE_OPTIONS)}
          style={!isNarrow && { minWidth: 85 }}
        >
          <Options large={isNarrow} />
          {!isNarrow && <Text small>{t('routeplanner_route_options_title')}</Text>}
        </Option>
      </Bar>
    </Bar>
  );
};
