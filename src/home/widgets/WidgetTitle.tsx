import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { asHeading } from '@/shared/accessibilityProps';
import { Settings } from '@/shared/homeIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { WidgetStyles } from '@/shared/WidgetStyles';
import { t } from '@/utils/translate';
import type { WidgetType } from '@/widgets/widgetTypes';
import { getCopyForWidgetType } from './widgetConfigHelpers';

interface Props {
  type: WidgetType;
  title: string;
  spokenTitle?: string;
  showAllHint: string;
  /** Undefined while there are no items. */
  showAllText?: string;
  showAll: () => void;
  openSettings?: () => void;
}

const { TitleBar, BarFiller } = WidgetStyles;
const styles = StyleSheet.create({
  title: { maxWidth: '100%' },
  settings: { marginHorizontal: 6 },
  // Aligned right, also when it wraps below a long title.
  showAll: { marginLeft: 'auto' },
});

/** The widget's name, with the buttons for its settings and for all items. */
export const WidgetTitle = ({
  type,
  title,
  spokenTitle = title,
  showAllHint,
  showAllText,
  showAll,
  openSettings,
}: Props) => {
  const { font } = useTheme();
  return (
    <TitleBar>
      <View {...asHeading(2)} style={styles.title}>
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={spokenTitle}
          accessibilityHint={showAllHint}
          hitSlop={12}
          onPress={showAll}
        >
          <Text XL medium>
            {title}
          </Text>
        </SafeTouchable>
      </View>
      {openSettings && (
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={t('acc_edit_widget_label', { widget: getCopyForWidgetType(type).label })}
          accessibilityHint={t('acc_edit_widget_hint')}
          hitSlop={12}
          onPress={openSettings}
          style={styles.settings}
        >
          <Settings allowScaling tintColor={font.defaultColor} />
        </SafeTouchable>
      )}
      <BarFiller />
      {showAllText && (
        // Hidden from screen readers, for which the title does the same.
        <SafeTouchable
          accessibilityElementsHidden
          importantForAccessibility="no-hide-descendants"
          tabIndex={-1}
          hitSlop={12}
          onPress={showAll}
          style={styles.showAll}
        >
          <Text medium color="interaction">
            {showAllText}
          </Text>
        </SafeTouchable>
      )}
    </TitleBar>
  );
};
