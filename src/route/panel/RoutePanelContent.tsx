import { Fragment } from 'react';
import { View } from 'react-native';
import type { RouteResult } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { LocationModal } from '@/shared/LocationModal';
import { memoised } from '@/shared/memoised';
import { NotificationsModal } from '@/shared/NotificationsModal';
import { t } from '@/utils/translate';
import { isHere } from '@/signs/places';
import { RealtimeInfoBanner } from '../summary/RealtimeInfoBanner';
import { Spacer } from '../steps/betweenRides';
import { StepRow, type StepPresses } from '../steps/StepRow';
import type { RouteInput, RouteInputEnd } from '../types';
import { needsSpacerAtEnd, needsSpacerBefore } from './needsSpacer';
import { StartEndStep } from './StartEndStep';
import { useClosestStop } from '../guidance/useClosestStop';
import { useGuidance } from '../guidance/useGuidance';

export interface RoutePanelContentProps extends StepPresses {
  route: RouteResult;
  routeInput: RouteInput;
  showDay: boolean;
  /** When the route was received, in milliseconds since 1970. */
  retrievedAt?: number;
  isDepartureFavorite: boolean;
  isArrivalFavorite: boolean;
}

type RouteTime = RouteResult['departureTimestamp'];

const useStyles = createStyleSheetHook('routepanelcontent', ({ route }) => ({
  bottom: {
    marginTop: 8,
    padding: 16,
    borderTopWidth: 1,
    borderColor: route.panel.bottom.border,
    backgroundColor: route.panel.bottom.background,
  },
}));

/** All steps of a route, and the button that starts the guidance. */
export const RoutePanelContent = memoised((props: RoutePanelContentProps) => {
  const { route, routeInput, showDay, retrievedAt, isDepartureFavorite, isArrivalFavorite, ...presses } =
    props;
  const styles = useStyles();
  const steps = route.steps ?? [];
  const guidance = useGuidance({ route, routeInput, showDay, retrievedAt });
  const { isFollowed } = guidance;
  const closestStop = useClosestStop({ isFollowed, steps, routeInput });

  const endRow = (type: 'start' | 'end', place: RouteInputEnd, timestamp: RouteTime, isFavorite: boolean) => {
    const closestType = type === 'start' ? 'departureStop' : 'arrivalStop';
    const isCurrentLocation = isHere(place.coordinate);
    return (
      <StartEndStep
        type={type}
        // The stored name is in the language in which it was saved.
        title={isCurrentLocation ? t('current_location') : place.name}
        timestamp={timestamp}
        isCurrentLocation={isCurrentLocation}
        suggestionType={place.type}
        isFavorite={isFavorite}
        active={closestStop?.index === steps.length && closestStop.type === closestType}
        routeIsActive={isFollowed}
      />
    );
  };

  return (
    <>
      <RealtimeInfoBanner retrievedAt={retrievedAt} />
      {endRow('start', routeInput.departure, route.departureTimestamp, isDepartureFavorite)}
      {steps.map((step, index) => (
        <Fragment key={index}>
          {needsSpacerBefore(steps, index) && <Spacer />}
          <StepRow
            {...presses}
            step={step}
            isActive={isFollowed}
            closestStop={closestStop?.index === index ? closestStop : undefined}
          />
        </Fragment>
      ))}
      {needsSpacerAtEnd(steps) && <Spacer />}
      {endRow('end', routeInput.arrival, route.arrivalTimestamp, isArrivalFavorite)}
      <View style={styles.bottom}>
        <Button
          wide
          type={isFollowed ? 'destructive' : 'primary'}
          text={t(isFollowed ? 'routeplanner_stop_route_button' : 'routeplanner_start_route_button')}
          loading={guidance.isStarting}
          onPress={guidance.toggle}
        />
      </View>
      <LocationModal
        permissionType="always"
        bullets={[t('location_permission_modal_bullet_routeplanner_active_route')]}
        isVisible={guidance.asksFor === 'location'}
        onLocationOk={guidance.confirm}
        onCloseLocationModal={guidance.dismiss}
      />
      <NotificationsModal
        bullets={[t('notification_permission_modal_bullet_routeplanner_active_route')]}
        isVisible={guidance.asksFor === 'notifications'}
        onNotificationOk={guidance.confirm}
        onCloseNotificationsModal={guidance.dismiss}
      />
    </>
  );
});
