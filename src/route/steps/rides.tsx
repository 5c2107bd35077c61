import type {
  BusStep as BusRecord,
  MetroStep as MetroRecord,
  TrainStep as TrainRecord,
  TramStep as TramRecord,
} from '@/backend/graphqlOperations';
import { Bus, Subway, Train, Tram, type Icon } from '@/shared/icons';
import { t, type TextKey } from '@/utils/translate';
import type { ClosestStop } from '../guidance/closestStop';
import {
  getAccessibleBusTramMetroStep,
  getAccessibleStopLabelWithTime,
  getAccessibleTrainStep,
} from '../words/spokenLabels';
import { GenericRouteStep } from './GenericRouteStep';
import { fromStation, fromStop, type GenericStepStop } from './stops';
import { useStepColor } from './useStepColor';

interface Props<Step> {
  step: Step;
  /** The traveller is following this route. */
  isActive: boolean;
  closestStop?: ClosestStop;
}

const spokenPassage = (name: string, isServed: boolean) =>
  isServed ? name : `${name} ${t('acc_route_detail_intermediate_stop_not_served')}`;

/** A ride between stops, which can be opened. */
const rideByStops =
  (label: TextKey, icon: Icon) =>
  ({
    step,
    isActive,
    closestStop,
    onStopPress,
  }: Props<BusRecord | TramRecord> & { onStopPress: (stop: GenericStepStop) => void }) => {
    const color = useStepColor(step.timelineColor);
    const end = (which: 'departure' | 'arrival') =>
      fromStop(step[`${which}Stop`], {
        accessibilityLabel: getAccessibleStopLabelWithTime(step, which),
        accessibilityHint: t('acc_route_detail_stop_hint'),
      });
    return (
      <GenericRouteStep
        departure={end('departure')}
        arrival={end('arrival')}
        intermediates={(step.intermediateStops ?? []).map((stop, index) =>
          fromStop(stop, {
            accessibilityLabel: spokenPassage(stop.name ?? '', stop.isServed),
            accessibilityHint: `${t('acc_route_detail_stop')} ${index + 1}`,
          }),
        )}
        stopDescription="stop"
        destination={step.lineDestination}
        lineBox={step.lineBox}
        transportOptions={{ icon, label: t(label), operator: step.operator }}
        timelineOptions={{ color, labelBackgroundColor: step.timelineLabelBackgroundColor }}
        labels={{ headerAccessibilityLabel: getAccessibleBusTramMetroStep(step) }}
        closestStop={closestStop}
        isNotificationActive={isActive}
        onStepPressed={onStopPress}
        showDetourBanner={(step.nrOfStopsNotServed ?? 0) > 0}
      />
    );
  };

/** A ride between stations, which have no screen in the app. */
const rideByStations =
  <Step extends TrainRecord | MetroRecord>(label: TextKey, icon: Icon, speak: (step: Step) => string) =>
  ({ step, isActive, closestStop }: Props<Step>) => {
    const color = useStepColor(step.timelineColor);
    const end = (which: 'departure' | 'arrival') =>
      fromStation(step[`${which}Station`], {
        accessibilityLabel: getAccessibleStopLabelWithTime(step, which),
      });
    return (
      <GenericRouteStep
        departure={end('departure')}
        arrival={end('arrival')}
        intermediates={(step.intermediateStations ?? []).map(station =>
          fromStation(station, { accessibilityLabel: station.name ?? '' }),
        )}
        stopDescription="station"
        destination={step.lineDestination}
        lineBox={step.lineBox}
        transportOptions={{ icon, label: t(label), operator: step.operator }}
        timelineOptions={{ color, labelBackgroundColor: step.timelineLabelBackgroundColor }}
        labels={{ headerAccessibilityLabel: speak(step) }}
        closestStop={closestStop}
        isNotificationActive={isActive}
      />
    );
  };

export const BusStep = rideByStops('bus', Bus);
export const TramStep = rideByStops('tram', Tram);
export const TrainStep = rideByStations<TrainRecord>('train', Train, getAccessibleTrainStep);
export const MetroStep = rideByStations<MetroRecord>('metro', Subway, getAccessibleBusTramMetroStep);
