import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { DialogTitle } from '@/shared/DialogTitle';
import { SelectedCheckmark } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { pivexProviders, type PivexProvider } from './cardNumbers';
import { ProviderIcon } from './ProviderIcon';

interface Props {
  value?: PivexProvider;
  visible: boolean;
  /** Called when it is closed without a choice. */
  onHide: () => void;
  onConfirm: (provider: PivexProvider) => void;
}

const Row = styled(SafeTouchable)<{ $isChosen: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  min-height: 56px;
  padding: 8px 12px;
  border: 2px solid
    ${({ theme: { subscriptions }, $isChosen }) =>
      $isChosen ? subscriptions.pivexCard.selected.border : subscriptions.pivexCard.default.border};
  border-radius: 8px;
`;

/** Chooses the issuer of a card. */
export const PivexProviderPicker = ({ value, visible, onHide, onConfirm }: Props) => {
  const [chosen, setChosen] = useState(value);
  const [given, setGiven] = useState({ value, visible });
  if (given.value !== value || given.visible !== visible) {
    setGiven({ value, visible });
    if (value) setChosen(value);
  }
  return (
    <Dialog visible={visible} onDialogClose={onHide}>
      <Dialog.Header>
        <DialogTitle>{t('link_subscription_form_provider_label')}</DialogTitle>
      </Dialog.Header>
      <Dialog.Content>
        <View accessibilityRole="radiogroup" style={{ padding: 16, gap: 8 }}>
          {pivexProviders.map(provider => {
            const isChosen = provider.number === chosen?.number;
            return (
              <Row
                key={provider.number}
                {...accessibilityProps({
                  accessibilityState: { selected: isChosen },
                  accessibilityRole: 'radio' as const,
                })}
                disableTimeInMs={0}
                onPress={() => setChosen(provider)}
                $isChosen={isChosen}
              >
                <ProviderIcon providerId={provider.number} />
                <Text bold style={{ flex: 1 }}>
                  {provider.displayName}
                </Text>
                {isChosen && <SelectedCheckmark large />}
              </Row>
            );
          })}
        </View>
      </Dialog.Content>
      <Dialog.Footer>
        <View style={{ padding: 16, paddingTop: 0 }}>
          <Button
            text={t('link_subscription_form_confirm_provider')}
            accessibilityHint={t('acc_link_subscription_form_confirm_provider')}
            disabled={!chosen}
            onPress={() => chosen && onConfirm(chosen)}
          />
        </View>
      </Dialog.Footer>
    </Dialog>
  );
};
