import { Fragment } from 'react';
import { View } from 'react-native';
import type { RouteResult } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { LocationModal } from '@/shared/LocationModal';
import { NotificationsModal } from '@/shared/NotificationsModal';
import { t } from '@/utils/translate';
import { RealtimeInfoBanner } from '../RealtimeInfoBanner';
import { Spacer } from '../steps/betweenRides';
import { StepRow, type StepPresses } from '../steps/StepRow';
import type { RouteInput } from '../types';
import { needsSpacerAtEnd, needsSpacerBefore } from './needsSpacer';
import { StartEndStep } from './StartEndStep';
import { useClosestStop } from './useClosestStop';
import { useGuidance } from './useGuidance';

export interface RoutePanelContentProps extends StepPresses {
  route: RouteResult;
  routeInput: RouteInput;
  showDay: boolean;
  /** The moment that was searched for. */
  timestamp: Date;
  isDepartureFavorite: boolean;
  isArrivalFavorite: boolean;
}

const useStyles = createStyleSheetHook('routepanelcontent', ({ route }) => ({
  bottom: {
    marginTop: 8,
    padding: 16,
    borderTopWidth: 1,
    borderColor: route.panel.bottom.border,
    backgroundColor: route.panel.bottom.background,
  },
}));

/** A journey from its first place to its last, and the button that leads the traveller along it. */
export const RoutePanelContent = ({
  route,
  routeInput,
  showDay,
  timestamp,
  isDepartureFavorite,
  isArrivalFavorite,
  ...presses
}: RoutePanelContentProps) => {
  const styles = useStyles();
  const steps = route.steps ?? [];
  const guidance = useGuidance({ route, routeInput, showDay });
  const { isFollowed } = guidance;
  const closestStop = useClosestStop({ isFollowed, steps, routeInput });

  const { departure, arrival } = routeInput;
  const isAtEnd = (type: 'departureStop' | 'arrivalStop') =>
    closestStop?.index === steps.length && closestStop.type === type;

  return (
    <>
      <RealtimeInfoBanner timestamp={timestamp} />
      <StartEndStep
        type="start"
        title={departure.name}
        timestamp={route.departureTimestamp}
        isCurrentLocation={departure.coordinate.ln === -1}
        suggestionType={departure.type}
        isFavorite={isDepartureFavorite}
        active={isAtEnd('departureStop')}
        routeIsActive={isFollowed}
      />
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
      <StartEndStep
        type="end"
        title={arrival.name}
        timestamp={route.arrivalTimestamp}
        isCurrentLocation={arrival.coordinate.ln === -1}
        suggestionType={arrival.type}
        isFavorite={isArrivalFavorite}
        active={isAtEnd('arrivalStop')}
        routeIsActive={isFollowed}
      />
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
};
