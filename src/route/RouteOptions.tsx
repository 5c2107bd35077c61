import { useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import type { ScreenProps } from '@/navigation/navigation';
import type { Screens } from '@/navigation/routeNames';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { InfoBlue } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Slider } from '@/shared/Slider';
import { column, columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t, type TextKey } from '@/utils/translate';
import { isSharedOnly } from './options/choice';
import { SpeedRow, TransportRow } from './options/rows';
import { useRouteOptions } from './options/useRouteOptions';
import {
  ALL_TAILORED_TRANSPORTS,
  TRANSFER_STEPS,
  WALK_DISTANCE_STEPS_V2,
  WALKING_SPEEDS,
} from './routeplannerConstants';
import { RouteTransportTypePicker } from './RouteTransportTypePicker';

const Section = styled.View`
  gap: 8px;
`;

const Rule = styled.View`
  height: 1px;
  margin-bottom: 4px;
  background-color: ${({ theme }) => theme.routeplanner.routeOptions.separator};
`;

const InfoLine = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 6px;
  padding: 4px 0;
`;

const Footer = styled.View`
  padding: 12px 24px 24px;
  background-color: ${({ theme }) => theme.screen.background};
`;

const content = { ...columnWith(24), padding: 24, paddingBottom: 12, gap: 28 };

const Titled = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <Section>
    <Text bold accessibilityRole="header">
      {t(title)}
    </Text>
    {children}
  </Section>
);

/** Means of transport, walking distance, transfers and walking speed. */
export const RouteOptions = ({
  navigation,
}: Pick<ScreenProps<typeof Screens.ROUTE_OPTIONS>, 'navigation'>) => {
  const options = useRouteOptions();
  const [isInfoShown, setInfoShown] = useState(false);
  const { transports, toggle } = options;
  const isEmpty = transports.length === 0;
  const onlyShared = isSharedOnly(transports);
  const hideInfo = () => setInfoShown(false);

  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={content}>
        <Titled title="routeplanner_route_options_transports_title">
          <Rule />
          {isEmpty && (
            <Text color="routeplanner.routeResult.errorText">
              {t('routeplanner_transports_none_selected_warning')}
            </Text>
          )}
          {onlyShared && <Text>{t('routeplanner_transports_picker_shared_disclaimer')}</Text>}
          <RouteTransportTypePicker selectedTransports={transports} onTransportPressed={toggle} />
        </Titled>
        <Titled title="routeplanner_transports_picker_tailored_title">
          {ALL_TAILORED_TRANSPORTS.map(transport => (
            <TransportRow
              key={transport}
              transport={transport}
              isSelected={transports.includes(transport)}
              onPress={() => toggle(transport)}
            />
          ))}
        </Titled>
        <Titled title="routeplanner_transports_picker_walking_title">
          {WALKING_SPEEDS.map(speed => (
            <SpeedRow
              key={speed}
              speed={speed}
              isSelected={speed === options.speed}
              onPress={() => options.chooseSpeed(speed)}
            />
          ))}
          <InfoLine accessibilityRole="button" onPress={() => setInfoShown(true)}>
            <InfoBlue />
            <Text small style={{ flexShrink: 1 }}>
              {t('routeplanner_walking_speed_info')}
            </Text>
          </InfoLine>
        </Titled>
        <Titled title="routeplanner_transports_picker_transfers_title">
          <Slider
            steps={TRANSFER_STEPS}
            value={options.transfersIndex}
            onSlideComplete={options.setTransfersIndex}
            accessibility={{
              plusButtonLabel: 'acc_route_options_plus_transfers_label',
              plusButtonHint: 'acc_route_options_plus_transfers_hint',
              minusButtonLabel: 'acc_route_options_minus_transfers_label',
              minusButtonHint: 'acc_route_options_minus_transfers_hint',
              onChange: 'acc_route_options_selected_transfers_value',
            }}
          />
        </Titled>
        <Titled title="routeplanner_transports_picker_walking_distance_title">
          <Slider
            steps={WALK_DISTANCE_STEPS_V2}
            units="m"
            value={options.distanceIndex}
            onSlideComplete={options.setDistanceIndex}
            accessibility={{
              plusButtonLabel: 'acc_route_options_plus_walk_distance_label',
              plusButtonHint: 'acc_route_options_plus_walk_distance_hint',
              minusButtonLabel: 'acc_route_options_minus_walk_distance_label',
              minusButtonHint: 'acc_route_options_minus_walk_distance_hint',
              onChange: 'acc_route_options_selected_walk_distance_value',
            }}
          />
        </Titled>
      </ScrollView>
      <Footer>
        <Button
          text={t('routeplanner_transports_picker_confirm')}
          accessibilityHint={t('acc_routeplanner_transports_picker_confirm_hint')}
          disabled={isEmpty || onlyShared}
          onPress={() => {
            options.confirm();
            navigation.goBack();
          }}
          style={column}
        />
      </Footer>
      <Alert
        visible={isInfoShown}
        useMarkdownDescription
        title={t('routeplanner_walking_popup_title')}
        description={t('routeplanner_walking_popup_description')}
        actionButtonText={t('routeplanner_walking_popup_button')}
        actionButtonOnPress={hideInfo}
        cancelButtonOnPress={hideInfo}
      />
    </NonCenteredSceneContainer>
  );
};
