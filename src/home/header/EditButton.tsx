import { useTheme } from 'styled-components/native';
import { Button } from '@/shared/Button';
import { Pencil } from '@/shared/homeIcons';
import { t } from '@/utils/translate';

/** Below the widgets. */
export const EditButton = ({ onPress }: { onPress: () => void }) => {
  const { button } = useTheme();
  return (
    <Button
      type="secondary"
      text={t('edit_homescreen')}
      accessibilityHint={t('acc_edit_homescreen_hint')}
      icon={<Pencil large tintColor={button.secondary.text} />}
      onPress={onPress}
      style={{ alignSelf: 'center' }}
    />
  );
};
