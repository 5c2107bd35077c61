import type { ComponentType } from 'react';
import { View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { SafeTouchable } from '@/shared/SafeTouchable';
import type { DepartureProps } from '@/signs/DepartureRow';
import { decorative } from '@/signs/decorative';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { sampleDepartures } from './sampleDeparture';

interface Props {
  /** The component for the offered layout. */
  Row: ComponentType<DepartureProps>;
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

const useStyles = createStyleSheetHook('departurebutton', ({ realtimePickerModal: frame }) => ({
  frame: { borderWidth: 2, borderRadius: 10, borderColor: frame.defaultBorder },
  selected: { borderColor: frame.selectedBorder },
}));

/** An example to choose. The row inside isn't pressable; the button covers it. */
export const DepartureButton = ({ Row, label, isSelected, onPress }: Props) => {
  const styles = useStyles();
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected: isSelected }}
      disableTimeInMs={0}
      onPress={onPress}
      style={[styles.frame, isSelected && styles.selected]}
    >
      <View {...decorative}>
        <Row
          departure={sampleDepartures[language]}
          hideDebug
          accessible={false}
          importantForAccessibility="no-hide-descendants"
        />
      </View>
    </SafeTouchable>
  );
};
