import { Suspense, useState } from 'react';
import { Platform, View } from 'react-native';
import { AnimatedRefresh } from '@/shared/AnimatedRefresh';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Calendar } from '@/shared/icons';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { fillsRow } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { isTodayInBelgium } from '@/utils/dateUtils';
import { t, type TextKey } from '@/utils/translate';
import { getAccessibleDateString, getDateString, getTimeString, type Visualisation } from './dateTimeStrings';

interface Props {
  date: Date;
  setDate: (date: Date, visualisation: Visualisation) => void;
  onRefresh?: () => void;
  /** Without it there is no refresh button. */
  isRefreshing?: boolean;
  visualisation?: Visualisation;
  accessibilityLabelKey?: TextKey;
}

// Loaded when it is opened, since most travellers leave now.
const DateTimePicker = lazyWithRetry(async () => (await import('@/shared/DateTimePicker')).DateTimePicker);

const isBrowser = Platform.OS === 'web';

const useStyles = createStyleSheetHook('timeheader', ({ stopScreen: { stopHeader } }) => ({
  bar: {
    flexDirection: 'row',
    flexWrap: isBrowser ? 'wrap' : 'nowrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 15,
    backgroundColor: stopHeader.background,
    borderBottomWidth: 1,
    borderBottomColor: stopHeader.seperator,
  },
  moment: isBrowser ? { ...fillsRow, maxWidth: 'max-content' as 'auto' } : { flexShrink: 1 },
  edit: { marginLeft: 'auto' },
}));

/** The date and time of a departure board, with the buttons to change and to refresh it. */
export const TimeHeader = ({
  date,
  setDate,
  onRefresh,
  isRefreshing,
  visualisation = 'now',
  accessibilityLabelKey = 'acc_stop_line_datetime_label',
}: Props) => {
  const styles = useStyles();
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const [given, setGiven] = useState(visualisation);
  const [shown, setShown] = useState(visualisation);
  const [isPicking, setPicking] = useState<boolean>();
  if (given !== visualisation) {
    setGiven(visualisation);
    setShown(visualisation);
  }

  const confirm = (chosen: Date, mode: Visualisation) => {
    setDate(chosen, mode);
    setPicking(false);
    setShown(mode);
  };
  const spoken = t(accessibilityLabelKey, {
    date: getAccessibleDateString(date, language, visualisation),
    time: getTimeString(date),
  });

  return (
    <View style={styles.bar}>
      <Calendar large />
      <SafeTouchable
        accessibilityRole="button"
        accessibilityLabel={spoken}
        hitSlop={12}
        onPress={() => setPicking(true)}
        style={styles.moment}
      >
        <Text medium>
          {t('depart')}
          <Text light>{` ${getDateString(date, language, shown)}`}</Text>
          {shown === 'date' && <Text light>{` - ${getTimeString(date)}`}</Text>}
        </Text>
      </SafeTouchable>
      {onRefresh && isRefreshing !== undefined && isTodayInBelgium(date) && (
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={t('refresh')}
          hitSlop={12}
          onPress={onRefresh}
        >
          <AnimatedRefresh loading={isRefreshing} />
        </SafeTouchable>
      )}
      <SafeTouchable
        accessibilityRole="button"
        accessibilityLabel={t('acc_timeheader_edit_label')}
        hitSlop={12}
        onPress={() => setPicking(true)}
        style={styles.edit}
      >
        <Text medium color="interaction">
          {t('edit_time')}
        </Text>
      </SafeTouchable>
      {isPicking !== undefined && (
        <Suspense fallback={null}>
          <DateTimePicker
            visible={isPicking}
            initialDate={date}
            onHide={() => setPicking(false)}
            onConfirm={confirm}
          />
        </Suspense>
      )}
    </View>
  );
};
