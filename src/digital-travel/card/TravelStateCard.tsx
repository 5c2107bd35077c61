import { StyleSheet, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { TravelState } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { asCard } from '@/shared/asCard';
import { Button } from '@/shared/Button';
import { QR, SmallCheck } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { shadow } from '@/shared/shadow';
import { sideBySide } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { LineBox } from '@/signs/LineBox';
import { UNKNOWN_LINE_OBJECT, UNKNOWN_LINE_OBJECT_DARK } from '@/signs/sampleLines';
import { TravelTypeIcon } from '@/signs/TravelTypeIcon';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { boardingCodeOf } from '../boardingCode';

interface Props {
  travelState: { data?: { travelState?: TravelState | null } };
  showAsWidget: boolean;
  /** Called to choose another vehicle. */
  onPressLineBox: () => void;
  onPressFollowYourRide: () => void;
}

const Container = styled.View<{ $withoutBorder: boolean }>`
  width: 100%;
  border-width: 2px;
  border-radius: 8px;
  border-color: ${({ theme, $withoutBorder }) =>
    $withoutBorder ? theme.card.background : theme.digitalTravelCard.border};
  background-color: ${({ theme }) => theme.card.background};
`;

const IconRow = styled(SafeTouchable)<{ $withoutBottomBorder: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  min-height: 48px;
  padding: 10px 16px;
  border-bottom-width: ${({ $withoutBottomBorder }) => ($withoutBottomBorder ? 0 : 1)}px;
  border-bottom-color: ${({ theme }) => theme.digitalTravelCard.seperator};
`;

const styles = StyleSheet.create({
  check: { width: 18, height: 18 },
  words: { flex: 1 },
  finished: { textAlign: 'center', paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12 },
  button: { ...sideBySide, paddingLeft: 8, paddingRight: 8 },
});

/** The current boarding: time, line and vehicle, and a button for the code. */
export const TravelStateCard = ({
  travelState,
  showAsWidget,
  onPressLineBox,
  onPressFollowYourRide,
}: Props) => {
  const theme = useTheme();
  const navigate = useNavigate();
  const state = travelState.data?.travelState;
  if (!state?.isTravelling) return null;

  const { context, boardingTimestamp } = state;
  const { line, vehicleNumber, tripId, tripFinished = false } = context ?? {};
  const isTram = line?.lineType === 'TRAM';
  const boarded = t('digital_travel_travelling_label', {
    timestamp: boardingTimestamp ? format(boardingTimestamp, 'HH:mm') : '?',
  });
  const vehicle = line && [
    t('date_time_text_seperator'),
    t(line.travelType === 'bus' ? 'bus' : 'tram'),
    line.numberPublic,
  ];
  const showCode = () => {
    const code = boardingCodeOf(state);
    if (code) navigate(Screens.DIGITAL_TRAVEL_DETAILS, code);
  };

  return (
    <Container {...asCard} $withoutBorder={tripFinished} style={!showAsWidget && shadow}>
      <IconRow
        accessible
        accessibilityRole="button"
        accessibilityLabel={[boarded, ...(vehicle ?? [])].join(' ')}
        accessibilityHint={t('acc_digital_travel_hint_tap_to_change')}
        activeOpacity={0.7}
        onPress={onPressLineBox}
        $withoutBottomBorder={tripFinished}
      >
        <SmallCheck style={styles.check} />
        <Text medium style={styles.words}>
          {boarded}
        </Text>
        <TravelTypeIcon travelType={isTram ? 'TRAM' : 'BUS'} />
        <LineBox
          line={line ?? (theme.name === 'dark' ? UNKNOWN_LINE_OBJECT_DARK : UNKNOWN_LINE_OBJECT)}
          accessible={false}
          showState={false}
          showFavorite={false}
        />
      </IconRow>
      {tripFinished && (
        <Text color="travelStateCard.subtleText" style={styles.finished}>
          {t(isTram ? 'digital_travel_trip_finished_tram' : 'digital_travel_trip_finished_bus')}
        </Text>
      )}
      <View style={styles.buttons}>
        {vehicleNumber && tripId && !tripFinished && (
          <Button
            type="secondary"
            text={t('digital_travel_follow_your_ride_button')}
            onPress={onPressFollowYourRide}
            style={styles.button}
          />
        )}
        <Button
          type="secondary"
          text={t('digital_travel_qr_button')}
          icon={<QR large tintColor={theme.button.secondary.text} />}
          onPress={showCode}
          style={styles.button}
        />
      </View>
    </Container>
  );
};
