import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/shared/Button';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Text } from '@/shared/Text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { DepartureAsMinutes } from '@/signs/DepartureAsMinutes';
import { DepartureAsTimestamp } from '@/signs/DepartureAsTimestamp';
import { DepartureButton } from './picker/DepartureButton';

type RTView = 'MINUTES' | 'TIMESTAMP';

const useStyles = createStyleSheetHook('rtpicker', ({ realtimePickerModal }) => ({
  all: { gap: 16 },
  separator: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rule: { flex: 1, height: 1, backgroundColor: realtimePickerModal.seperator },
}));

const viewOf = (showsMinutes?: boolean | null): RTView | undefined => {
  if (typeof showsMinutes !== 'boolean') return undefined;
  return showsMinutes ? 'MINUTES' : 'TIMESTAMP';
};

/** Lets the traveller choose between minutes and clock times, with an example of each. */
export const RTPicker = ({ onSelect }: { onSelect: () => void }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const preferred = viewOf(useAppSelector(preferencesSelectors.showDeparturesInMinutes));
  const [known, setKnown] = useState(preferred);
  const [chosen, setChosen] = useState(preferred);
  if (known !== preferred) {
    setKnown(preferred);
    setChosen(preferred);
  }

  const save = () => {
    void logEvent('SWITCH_REALTIME_VIEW', { RTView: chosen });
    dispatch(preferencesActions.setDeparturesInMinutes(chosen === 'MINUTES'));
    onSelect();
  };

  return (
    <View style={styles.all}>
      <DepartureButton
        Row={DepartureAsMinutes}
        label={t('acc_select_minutes_departure')}
        isSelected={chosen === 'MINUTES'}
        onPress={() => setChosen('MINUTES')}
      />
      <View style={styles.separator}>
        <View style={styles.rule} />
        <Text small medium color="font.subtileColor">
          {t('seperator_or').toUpperCase()}
        </Text>
        <View style={styles.rule} />
      </View>
      <DepartureButton
        Row={DepartureAsTimestamp}
        label={t('acc_select_timestamp_departure')}
        isSelected={chosen === 'TIMESTAMP'}
        onPress={() => setChosen('TIMESTAMP')}
      />
      <Button text={t('rt_picker_save')} disabled={!chosen} onPress={save} />
    </View>
  );
};
