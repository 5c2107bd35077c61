import styled from 'styled-components/native';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { columnWith } from '@/shared/styleUtil';
import { contentOffset } from '@/shared/sizes';
import { t } from '@/utils/translate';
import { HeaderDecoration, Indicator, SwitchDrawing } from './drawings';
import { RouteplannerInput } from './RouteplannerInput';
import type { RouteplannerInputState, RouteplannerInputType } from '../types';

interface Props {
  departure: RouteplannerInputState;
  arrival: RouteplannerInputState;
  onPress: (field: RouteplannerInputType) => void;
  onClear: (field: RouteplannerInputType) => void;
  onSwitch: () => void;
}

const SIDE = 24;
const FIELD_INSET = 24;

const Header = styled.View`
  padding-bottom: 12px;
  background-color: ${({ theme }) => theme.routeplanner.header.background};
`;

const Decoration = styled.View`
  position: absolute;
  bottom: 100%;
  right: 45px;
`;

const Content = styled.View`
  margin-top: ${contentOffset}px;
  padding: 0 ${SIDE}px;
`;

const IndicatorColumn = styled.View`
  position: absolute;
  left: ${SIDE + 4}px;
  width: 16px;
  height: 104px;
  align-items: center;
  justify-content: center;
`;

const SwitchButton = styled(SafeTouchable)`
  position: absolute;
  top: 34px;
  right: ${SIDE - 16}px;
  width: 32px;
  height: 32px;
`;

const first = { marginLeft: FIELD_INSET };
const second = { marginLeft: FIELD_INSET, marginTop: 8 };

/** The fields for departure and arrival. */
export const RouteplannerHeader = ({ departure, arrival, onPress, onClear, onSwitch }: Props) => (
  <Header>
    <Content style={columnWith(SIDE)}>
      <Decoration>
        <HeaderDecoration />
      </Decoration>
      <IndicatorColumn>
        <Indicator
          indicated={
            departure.isCurrentLocation ? 'departure' : arrival.isCurrentLocation ? 'arrival' : undefined
          }
        />
      </IndicatorColumn>
      <AccessibilityFocuser>
        <RouteplannerInput
          placeholder={t('routeplanner_departure')}
          fieldState={departure}
          style={first}
          onPress={() => onPress('DEPARTURE')}
          onClearPressed={() => onClear('DEPARTURE')}
        />
      </AccessibilityFocuser>
      <RouteplannerInput
        placeholder={t('routeplanner_arrival')}
        fieldState={arrival}
        style={second}
        onPress={() => onPress('ARRIVAL')}
        onClearPressed={() => onClear('ARRIVAL')}
      />
      <SwitchButton
        accessibilityRole="button"
        accessibilityLabel={t('acc_routeplanner_searchbox_switch_label')}
        accessibilityHint={t('acc_routeplanner_searchbox_switch_hint')}
        hitSlop={6}
        onPress={onSwitch}
      >
        <SwitchDrawing />
      </SwitchButton>
    </Content>
  </Header>
);
