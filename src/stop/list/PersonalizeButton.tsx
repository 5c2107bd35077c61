import { Button } from '@/shared/Button';
import { Gear } from '@/shared/icons';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { useBoard } from './BoardContext';

/** Opens the choice between minutes and clock times. */
export const PersonalizeButton = () => {
  const { showPersonalizeModal } = useBoard();
  return (
    <Button
      type="tertiary"
      text={t('rt_personalize')}
      icon={<Gear />}
      style={{ alignSelf: 'center', marginTop: 16 }}
      onPress={() => {
        void logEvent('PRESS_SETTINGS_REALTIME_VIEW');
        showPersonalizeModal();
      }}
    />
  );
};
