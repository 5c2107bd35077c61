import { Button } from '@/shared/Button';
import { t } from '@/utils/translate';
import { Block } from './Block';

interface Props {
  name: 'location' | 'notification';
  isGranted: boolean;
  /** The system only asks once; afterwards the button opens its settings. */
  wasAsked: boolean;
  request: () => Promise<unknown>;
}

export const PermissionBlock = ({ name, isGranted, wasAsked, request }: Props) => {
  const state = isGranted ? 'on' : 'off';
  return (
    <Block
      title={t(`${name}_permission`)}
      description={t(`${name}_permission_description`)}
      isGranted={isGranted}
      label={t(`acc_${name}_permission_${state}`)}
      hint={t(`acc_${name}_permission_${state}_hint`)}
    >
      {!isGranted && (
        <Button
          text={t(wasAsked ? 'open_settings' : `give_${name}_permission`)}
          accessibilityHint={t(
            wasAsked ? `acc_open_${name}_settings_button_hint` : `acc_enable_${name}_permission_button_hint`,
          )}
          onPress={() => void request()}
        />
      )}
    </Block>
  );
};
