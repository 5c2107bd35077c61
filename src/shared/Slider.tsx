import { useRef, useState } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { playHaptic } from '@/device/haptics';
import { announceForAccessibility } from '@/device/screenReader';
import { t, type TextKey } from '@/utils/translate';
import { accessibilityProps } from './accessibilityProps';
import { Glyph } from './Glyph';
import { mdiMinus, mdiPlus } from './glyphs';
import { SliderTrack } from './parts/SliderTrack';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  /** The values in order. Positions start at 0. */
  steps: readonly (string | number)[];
  /** The initial position; later changes are ignored. */
  value: number;
  onSlideComplete: (position: number) => void;
  /** Added to every shown value. */
  units?: string;
  accessibility: {
    /** Announced at every change; contains "%{value}". */
    onChange: TextKey;
    minusButtonLabel: TextKey;
    minusButtonHint: TextKey;
    plusButtonLabel: TextKey;
    plusButtonHint: TextKey;
  };
}

const SliderCard = styled.View`
  width: 100%;
  padding: 8px;
  border-radius: 8px;
  border: 2px solid ${({ theme }) => theme.routeplanner.routeOptions.tile.border};
  background-color: ${({ theme }) => theme.routeplanner.routeOptions.tile.background};
`;

const StepperContainer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

const StepperButton = styled(Touchable)`
  padding: 8px;
`;

const SliderScaleContainer = styled.View`
  flex-direction: row;
  justify-content: space-between;
  padding: 0 8px 4px;
`;

/** Increases with the position, and is strongest at both ends. */
const hapticFor = (position: number, length: number) => {
  const last = length - 1;
  if (position === 0 || position === last) return 'impactHeavy';
  return position < last / 2 ? 'impactLight' : 'impactMedium';
};

/** Selects one of a few steps, by buttons or by dragging. */
export const Slider = ({ steps, value, onSlideComplete, units = '', accessibility }: Props) => {
  const theme = useTheme();
  const [position, setPosition] = useState(value);
  // Also kept in a ref, since the release may come before the last change has rendered.
  const latest = useRef(value);

  const spoken = (step: number) => t(accessibility.onChange, { value: String(steps[step]) });
  const shown = (step: number) => `${steps[step]}${units}`;

  const select = (step: number) => {
    playHaptic(hapticFor(step, steps.length));
    setTimeout(() => announceForAccessibility(spoken(step)), 100);
    latest.current = step;
    setPosition(step);
  };

  const button = (glyph: string, step: number, label: TextKey, hint: TextKey) => (
    <StepperButton
      accessible
      accessibilityRole="button"
      accessibilityLabel={t(label)}
      accessibilityHint={t(hint)}
      onPress={() => {
        const next = Math.max(0, Math.min(step, steps.length - 1));
        select(next);
        onSlideComplete(next);
      }}
    >
      <Glyph name={glyph} size={28} color={theme.routeplanner.routeOptions.subtitle} />
    </StepperButton>
  );

  return (
    <SliderCard>
      <StepperContainer>
        {button(mdiMinus, position - 1, accessibility.minusButtonLabel, accessibility.minusButtonHint)}
        <Text XL accessibilityLabel={spoken(position)}>
          {shown(position)}
        </Text>
        {button(mdiPlus, position + 1, accessibility.plusButtonLabel, accessibility.plusButtonHint)}
      </StepperContainer>
      <SliderTrack
        length={steps.length}
        position={position}
        onSlide={select}
        onSlideEnd={() => onSlideComplete(latest.current)}
      />
      <SliderScaleContainer {...accessibilityProps({ accessibilityElementsHidden: true })}>
        <Text small>{shown(0)}</Text>
        <Text small>{shown(steps.length - 1)}</Text>
      </SliderScaleContainer>
    </SliderCard>
  );
};
