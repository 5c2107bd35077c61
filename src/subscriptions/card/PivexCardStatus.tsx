import { useState } from 'react';
import styled from 'styled-components/native';
import type { CarrierStatus } from '@/backend/graphqlOperations';
import { Alert } from '@/shared/Alert';
import { InfoBlue } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const expired = {
  look: 'expired',
  label: 'subscription_card_status_to_renew',
  title: 'subscription_dialog_to_renew_title',
  explanation: 'subscription_dialog_to_renew_description',
} as const;

const states = {
  TO_RENEW: expired,
  EXPIRED: expired,
  DEACTIVATED: {
    look: 'expired',
    label: 'subscription_card_status_deactivated',
    title: 'subscription_dialog_deactivated_title',
    explanation: 'subscription_dialog_deactivated_description',
  },
  REQUESTED: {
    look: 'default',
    label: 'subscription_card_status_requested',
    title: 'subscription_dialog_requested_title',
    explanation: 'subscription_dialog_requested_description',
  },
} as const;

const Label = styled(SafeTouchable)<{ $look: 'default' | 'expired' }>`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 4px;
  padding: 4px 8px;
  border-radius: 4px;
  background-color: ${({ theme, $look }) => theme.subscriptions.pivexCard.statusLabel[$look]};
`;

/** The card's status if it isn't active; a press explains what to do. */
export const PivexCardStatus = ({ status }: { status?: CarrierStatus | null }) => {
  const [isExplained, setExplained] = useState(false);
  const state = status && status !== 'OK' ? states[status] : undefined;
  if (!state) return null;
  const close = () => setExplained(false);
  return (
    <>
      <Label accessibilityRole="button" hitSlop={10} onPress={() => setExplained(true)} $look={state.look}>
        <Text mini bold color={`subscriptions.pivexCard.statusLabel.text.${state.look}`}>
          {t(state.label)}
        </Text>
        <InfoBlue small />
      </Label>
      <Alert
        visible={isExplained}
        title={t(state.title)}
        description={t(state.explanation)}
        cancelButtonOnPress={close}
        actionButtonText={t('ok')}
        actionButtonOnPress={close}
      />
    </>
  );
};
