import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { Button } from '@/shared/Button';
import { PlainCard } from '@/shared/Card';
import { ArrowRight } from '@/shared/icons';
import { FollowRide } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { WidgetStyles } from '@/shared/WidgetStyles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { widgetsActions, widgetsSelectors } from '@/widgets/store';
import { FollowYourRideContext } from './FollowYourRideContext';
import { FollowedRide } from './widget/FollowedRide';

const { Container, TitleBar, BarFiller } = WidgetStyles;
/** No ride takes longer. */
const MAX_DURATION = 3 * 60 * 60 * 1000;

const styles = StyleSheet.create({
  invitation: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  words: { flex: 1 },
  icon: { width: 32, height: 32 },
});

const Invitation = ({ onSearch }: { onSearch: () => void }) => (
  <PlainCard>
    <View style={styles.invitation}>
      <FollowRide style={styles.icon} />
      <Text light style={styles.words}>
        {t('widget_follow_ride_description')}
      </Text>
      <ArrowRight />
    </View>
    <Button text={t('widget_follow_ride_search_button')} onPress={onSearch} />
  </PlainCard>
);

/** The widget with the next stop of the followed ride. */
export const FollowYourRideWidget = () => {
  const { interaction } = useTheme();
  const dispatch = useAppDispatch();
  const { onGoToScanVehiclesScreen } = useContext(FollowYourRideContext);
  const followed = useAppSelector(widgetsSelectors.getFollowYourRideWidgetBeacon);
  const isLookedAt = useIsLookedAt();
  const stop = () => dispatch(widgetsActions.setFollowYourRideWidgetBeacon());

  const startedAt = followed?.startedAtEpoch;
  useEffect(() => {
    if (isLookedAt && startedAt && Date.now() - startedAt > MAX_DURATION) {
      dispatch(widgetsActions.setFollowYourRideWidgetBeacon());
    }
  }, [isLookedAt, startedAt, dispatch]);

  const search = () =>
    onGoToScanVehiclesScreen('modal', ({ selectedBeaconInfo: { line, tripId, vehicleNumber } }) => {
      if (line && tripId) {
        dispatch(widgetsActions.setFollowYourRideWidgetBeacon({ line, tripId, vehicleNumber }));
      }
    });

  return (
    <Container>
      <TitleBar>
        <Text XL medium accessibilityRole="header">
          {t('widget_follow_ride_title')}
        </Text>
        <BarFiller />
        {followed && (
          <SafeTouchable accessibilityRole="button" hitSlop={12} onPress={stop}>
            <Text style={{ color: interaction }}>{t('widget_follow_ride_stop_following')}</Text>
          </SafeTouchable>
        )}
      </TitleBar>
      {followed ? (
        // The key resets the state for another ride.
        <FollowedRide key={followed.tripId} {...followed} isLookedAt={isLookedAt} onStop={stop} />
      ) : (
        <Invitation onSearch={search} />
      )}
    </Container>
  );
};
