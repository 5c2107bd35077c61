import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, ScrollView, useWindowDimensions, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { Button } from './Button';
import { Overlay } from './Overlay';
import { Close } from './icons';
import { useRailWidth } from './railWidth';
import { columnWith } from './styleUtil';
import { Text } from './Text';
import { useModalBoolean } from './useModalBoolean';

export interface HelpWizardStep {
  title: string;
  description: string;
  image?: ReactNode;
  caption?: string;
  buttonText: string;
}

interface Props {
  visible: boolean;
  /** The event to log each time it opens. */
  visibleEvent?: string;
  steps: HelpWizardStep[];
  onCompletePress: () => void;
  onDismissPress: () => void;
}

const TURN = 350;
const BESIDE = 0.95;
const EDGE = 24;

const Ground = styled.View`
  flex: 1;
  overflow: hidden;
  background-color: ${({ theme }) => theme.modal.background};
`;

const Pages = styled(Animated.View)`
  flex: 1;
  flex-direction: row;
`;

const Caption = styled.View`
  padding-left: 12px;
  border-left-width: 3px;
  border-left-color: ${({ theme }) => theme.bullet.icon};
`;

const Foot = styled.View`
  padding: 16px ${EDGE}px 32px;
`;

const Page = ({ step, isCurrent }: { step: HelpWizardStep; isCurrent: boolean }) => {
  const { title, description, image, caption } = step;
  const heading = (
    <Text XL bold accessibilityRole="header" color="font.yellowColor">
      {title}
    </Text>
  );
  return (
    <ScrollView contentContainerStyle={[columnWith(EDGE), { padding: EDGE, paddingTop: 96, gap: 16 }]}>
      <View>
        {isCurrent ? <AccessibilityFocuser focusDelay={TURN}>{heading}</AccessibilityFocuser> : heading}
      </View>
      <Text large light>
        {description}
      </Text>
      {image && (
        <View aria-hidden importantForAccessibility="no-hide-descendants">
          {image}
        </View>
      )}
      {caption && (
        <Caption>
          <Text small light>
            {caption}
          </Text>
        </Caption>
      )}
    </ScrollView>
  );
};

/** Pages are only changed by the button, not by swiping. */
const Carousel = ({ steps, index, width }: { steps: HelpWizardStep[]; index: number; width: number }) => {
  const [place] = useState(() => new Animated.Value(index));
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    const turn = Animated.timing(place, {
      toValue: index,
      duration: TURN,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    });
    turn.start();
    return () => turn.stop();
  }, [place, index]);

  return (
    <Pages
      style={{ width: width * steps.length, transform: [{ translateX: Animated.multiply(place, -width) }] }}
    >
      {steps.map((step, page) => {
        const around = { inputRange: [page - 1, page, page + 1], outputRange: [BESIDE, 1, BESIDE] };
        const isCurrent = page === index;
        return (
          <Animated.View
            key={step.title}
            aria-hidden={!isCurrent}
            importantForAccessibility={isCurrent ? 'auto' : 'no-hide-descendants'}
            style={{ width, transform: [{ scale: place.interpolate(around) }] }}
          >
            <Page step={step} isCurrent={isCurrent} />
          </Animated.View>
        );
      })}
    </Pages>
  );
};

const Content = ({ visibleEvent, steps, onCompletePress, onDismissPress }: Omit<Props, 'visible'>) => {
  const theme = useTheme();
  const rail = useRailWidth();
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const logOpening = useEffectEvent(() => {
    if (visibleEvent) void logEvent(visibleEvent);
  });
  useEffect(() => logOpening(), []);

  const isLast = index === steps.length - 1;
  return (
    <Ground style={{ paddingLeft: rail }}>
      <Carousel steps={steps} index={index} width={width - rail} />
      <Foot style={columnWith(EDGE)}>
        <Button
          text={steps[index]?.buttonText}
          onPress={() => (isLast ? onCompletePress() : setIndex(index + 1))}
        />
      </Foot>
      <View
        pointerEvents="box-none"
        style={[
          columnWith(EDGE),
          { position: 'absolute', top: 56, alignItems: 'flex-end', paddingHorizontal: EDGE },
        ]}
      >
        <Close
          XXL
          accessible
          accessibilityRole="button"
          accessibilityLabel={t('acc_close_label')}
          tintColor={theme.font.defaultColor}
          onPress={onDismissPress}
        />
      </View>
    </Ground>
  );
};

/** An explanation in several pages. Always opens at the first one. */
export const HelpWizard = ({ visible, ...content }: Props) => {
  // Dialogs wait until it is closed: iOS can't show them above it.
  useModalBoolean(visible);
  return (
    <Overlay fades isOpen={visible} dimming={0.85} onClose={content.onDismissPress}>
      <Content {...content} />
    </Overlay>
  );
};
