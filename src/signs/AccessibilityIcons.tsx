import { Suspense, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { accessibilityProps, asOneElement } from '@/shared/accessibilityProps';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { accessibilityOptionsOf } from './accessibility/options';
import { getAccessibleOptionsLabel } from './stopLabels';
import { memoised } from '@/shared/memoised';

// Loaded with the first press, since few travellers need it.
const OptionsTooltip = lazyWithRetry(
  async () => (await import('./accessibility/OptionsTooltip')).OptionsTooltip,
);

interface Props {
  accessibilityOptions?: string[] | null;
  showTooltipOnTap?: boolean;
  /** By default screen readers skip the icons, since a longer label mentions them. */
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  icon: { width: 20, height: 20 },
});

const hidden = {
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

/** The accessibility options of a stop as icons; a press explains them. */
export const AccessibilityIcons = memoised(
  ({ accessibilityOptions, showTooltipOnTap = true, accessible = false, style }: Props) => {
    const tintColor = useTheme().font.defaultColor;
    const row = useRef<View>(null);
    const [isExplained, setExplained] = useState<boolean>();
    const options = accessibilityOptionsOf(accessibilityOptions);
    if (!options.length) return null;

    const icons = (
      <View
        ref={row}
        {...(accessible && asOneElement(getAccessibleOptionsLabel(accessibilityOptions)))}
        style={styles.row}
      >
        {options.map(({ code, Icon }) => (
          <Icon key={code} tintColor={tintColor} style={styles.icon} />
        ))}
      </View>
    );
    return (
      <View {...(!accessible && accessibilityProps(hidden))} style={style}>
        {showTooltipOnTap ? (
          <>
            <SafeTouchable
              // Screen readers have already read the options.
              accessible={false}
              focusable={false}
              hitSlop={8}
              onPress={() => setExplained(true)}
            >
              {icons}
            </SafeTouchable>
            {isExplained !== undefined && (
              <Suspense fallback={null}>
                <OptionsTooltip
                  isOpen={isExplained}
                  anchor={row}
                  options={options}
                  onClose={() => setExplained(false)}
                />
              </Suspense>
            )}
          </>
        ) : (
          icons
        )}
      </View>
    );
  },
);
