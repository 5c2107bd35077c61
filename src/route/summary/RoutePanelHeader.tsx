import { useContext, useEffect, useRef, type ReactElement } from 'react';
import type { View, ViewProps } from 'react-native';
import styled from 'styled-components/native';
import type { RouteResult } from '@/backend/graphqlOperations';
import { setAccessibilityFocus } from '@/device/screenReader';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { asOneElement } from '@/shared/accessibilityProps';
import { memoised } from '@/shared/memoised';
import { Text } from '@/shared/Text';
import { isSingular } from '@/utils/grammar';
import { t } from '@/utils/translate';
import { StartEndContainer, TimeTransfersRow } from './routeSummaryStyles';
import { RouteStepIcons } from './RouteStepIcons';
import { getRouteSummaryAccessibilityLabel } from './spokenSummary';
import { calculateExtraInfo } from './extraInfo';
import { DurationLabel } from './DurationLabels';
import { DayLabel, Disrupted, Times } from './Times';
import { Bicycle, Transfers, useTravelTint, Walk } from '../icons/travelIcons';

interface Props extends Pick<ViewProps, 'onLayout'> {
  route: RouteResult;
  showDay: boolean;
}

const Header = styled.View`
  padding: 0 16px 10px;
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.route.panel.headerBorder};
  background-color: ${({ theme }) => theme.route.panel.header.background};
`;

const Icons = styled.View`
  flex-direction: row;
  margin-top: 10px;
`;

const Facts = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  margin-top: 6px;
  column-gap: 16px;
`;

const FactRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

const Fact = ({ icon, text }: { icon: ReactElement; text: string }) => (
  <FactRow>
    {icon}
    <Text small light>
      {text}
    </Text>
  </FactRow>
);

const ONE_STEP_IS_ENOUGH = ['WALKING', 'OWN_BICYCLE', 'SHARED_BICYCLE'];

/** The summary at the top of the panel. */
export const RoutePanelHeader = memoised(({ route, showDay, onLayout }: Props) => {
  const tintColor = useTravelTint();
  const view = useRef<View>(null);
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  useEffect(() => {
    if (!screenReaderEnabled) return undefined;
    const timer = setTimeout(() => setAccessibilityFocus(view), 0);
    return () => clearTimeout(timer);
  }, [screenReaderEnabled]);

  const steps = route.steps ?? [];
  const { visibleSteps, totalWalkMinutes, totalBikeMinutes } = calculateExtraInfo(steps, {});
  const transfers = visibleSteps.length - 1;
  const hasIcons = steps.length !== 1 || !ONE_STEP_IS_ENOUGH.includes(steps[0]?.type ?? '');
  return (
    <Header ref={view} onLayout={onLayout} {...asOneElement(getRouteSummaryAccessibilityLabel(route))}>
      <TimeTransfersRow>
        {showDay && <DayLabel mini bold route={route} />}
        <StartEndContainer>
          <Times {...route} />
        </StartEndContainer>
        <DurationLabel totalMinutes={route.totalMinutes ?? 0} />
      </TimeTransfersRow>
      {hasIcons && (
        <Icons>
          <RouteStepIcons allowCombined includeWalking includeBiking steps={steps} />
        </Icons>
      )}
      <Facts>
        {transfers >= 0 && (
          <Fact
            icon={<Transfers tintColor={tintColor} style={{ width: 20, height: 20 }} />}
            text={`${transfers} ${t(isSingular(transfers) ? 'transfer' : 'transfers')}`}
          />
        )}
        {totalWalkMinutes > 0 && (
          <Fact
            icon={<Walk tintColor={tintColor} style={{ width: 16, height: 16 }} />}
            text={`${totalWalkMinutes} ${t('minutes')}`}
          />
        )}
        {totalBikeMinutes > 0 && (
          <Fact
            icon={<Bicycle tintColor={tintColor} style={{ width: 20, height: 20 }} />}
            text={`${totalBikeMinutes} ${t('minutes')}`}
          />
        )}
      </Facts>
      {!route.routeIsPossible && <Disrupted />}
    </Header>
  );
});
