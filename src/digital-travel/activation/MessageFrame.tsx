import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';
import { Close } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Subtitle } from '@/shared/Text';
import { t } from '@/utils/translate';

const Card = styled.View`
  width: 100%;
  gap: 12px;
  padding: 16px;
  border: 2px solid ${({ theme }) => theme.paymentMethodLinkCard.border};
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { flex: 1 },
});

interface Props {
  title: string;
  onDismiss: () => void;
  children: ReactNode;
}

/** The frame of a message that can be dismissed. */
export const MessageFrame = ({ title, onDismiss, children }: Props) => (
  <Card>
    <View style={styles.top}>
      <Subtitle bold accessibilityRole="header" style={styles.title}>
        {title}
      </Subtitle>
      <SafeTouchable
        accessible
        accessibilityRole="button"
        accessibilityLabel={t('acc_close_label')}
        accessibilityHint={t('acc_link_digital_travel_dismiss_banner_hint')}
        hitSlop={12}
        onPress={onDismiss}
      >
        <Close large />
      </SafeTouchable>
    </View>
    {children}
  </Card>
);
