import { Suspense, useState } from 'react';
import { View } from 'react-native';
import type { Line, Occupancy } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';
import { CrowdIcon, crowdSize } from './crowdedness/CrowdIcon';
import { Pulse } from './crowdedness/Pulse';
import { TravelTypeIcon } from './TravelTypeIcon';
import { memoised } from '@/shared/memoised';

interface Props {
  line?: Line | null;
  occupancy?: Occupancy | null;
  /** Hides the crowdedness. */
  cancelled?: boolean;
  opacity?: number;
  pulsate?: boolean;
  enableTooltipOnPress?: boolean;
}

const Explanation = lazyWithRetry(async () => (await import('./crowdedness/Explanation')).Explanation);

const useStyles = createStyleSheetHook('crowdedness', ({ card }) => ({
  vehicle: { marginRight: 4 },
  // The picture leaves room for the crowd at its lower edge: without a crowd it is centred.
  alone: { transform: [{ translateY: 5 }] },
  // Right below the wheels.
  crowd: { position: 'absolute', top: 13, right: 4, backgroundColor: card.background, borderRadius: 4 },
}));

/** The vehicle of a departure with its expected crowdedness; a press explains the levels. */
export const CrowdednessIcon = memoised(
  ({
    line,
    occupancy,
    cancelled = false,
    opacity = 1,
    pulsate = false,
    enableTooltipOnPress = true,
  }: Props) => {
    const styles = useStyles();
    const hasTouchedCrowdedness = useAppSelector(preferencesSelectors.hasTouchedCrowdedness);
    const showsScore = useAppSelector(isFeatureEnabledLegacy('show_departure_debug_view'));
    const [isExplained, setExplained] = useState(false);
    const [wasExplained, setWasExplained] = useState(false);

    const score = occupancy?.score;
    const hasCrowd = !cancelled && isPresent(score);
    const Backing = pulsate && !hasTouchedCrowdedness ? Pulse : View;
    const icon = (
      <>
        {showsScore ? (
          <Text small>{score}</Text>
        ) : (
          <TravelTypeIcon
            forCrowdedness
            travelType={line?.lineType === 'TRAM' ? 'TRAM' : 'BUS'}
            style={[styles.vehicle, !hasCrowd && styles.alone, { opacity }]}
          />
        )}
        {hasCrowd && (
          <Backing style={[styles.crowd, crowdSize(score)]}>
            <CrowdIcon score={score} style={{ opacity }} />
          </Backing>
        )}
      </>
    );
    const canExplain = enableTooltipOnPress && !cancelled && !!occupancy;
    const explain = () => {
      void logEvent('PRESS_CROWDEDNESS_STOP');
      setWasExplained(true);
      setExplained(true);
    };
    return (
      <>
        {canExplain ? (
          <SafeTouchable
            accessibilityRole="button"
            accessibilityLabel={t('crowdedness_feature_name')}
            hitSlop={8}
            onPress={explain}
          >
            {icon}
          </SafeTouchable>
        ) : (
          <View>{icon}</View>
        )}
        {/* Stays mounted, so that new departures don't close it while it is open. */}
        {wasExplained && (
          <Suspense fallback={null}>
            <Explanation visible={isExplained} score={score} onClose={() => setExplained(false)} />
          </Suspense>
        )}
      </>
    );
  },
);
