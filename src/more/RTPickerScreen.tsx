import { View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigation';
import { useIsWide } from '@/shared/useIsWide';
import { RTPicker } from '@/stop/RTPicker';
import { useAppDispatch } from '@/store/hooks';
import { preferencesActions } from '@/store/preferences';
import { SettingsPage } from './settings/SettingsPage';

/** Chooses between minutes and clock times. Afterwards the stop screen no longer asks. */
export const RTPickerScreen = ({ navigation }: ScreenProps<'RTPickerScreen'>) => {
  const dispatch = useAppDispatch();
  const leave = () => {
    dispatch(preferencesActions.setHasShownRtPickerModal(true));
    navigation.goBack();
  };
  return (
    <SettingsPage>
      <View style={{ paddingHorizontal: useIsWide() ? 0 : 16 }}>
        <RTPicker onSelect={leave} />
      </View>
    </SettingsPage>
  );
};
