import type { ReactNode } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { Button } from '@/shared/Button';
import { Close } from '@/shared/icons';
import { AddBlack } from '@/shared/homeIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  title: string;
  message: string;
  icon?: ReactNode;
  onClosePressed: () => void;
  onAddPressed: () => void;
}

const Container = styled.View`
  gap: 16px;
  margin: 8px;
  padding: 16px;
  border: 2px solid ${({ theme }) => theme.card.yellowBorder};
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

export const WidgetSuggestionBanner = ({ title, message, icon, onClosePressed, onAddPressed }: Props) => {
  const { font } = useTheme();
  return (
    <Container>
      <Row>
        <Text XL bold accessibilityRole="header" style={{ flex: 1 }}>
          {title}
        </Text>
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={t('acc_close_label')}
          hitSlop={12}
          onPress={onClosePressed}
        >
          <Close large tintColor={font.defaultColor} />
        </SafeTouchable>
      </Row>
      <Row style={{ flexWrap: 'wrap' }}>
        {icon}
        <Text style={{ flex: 1, minWidth: 120 }}>{message}</Text>
      </Row>
      <Button text={t('widget_empty_state_button')} icon={<AddBlack large />} onPress={onAddPressed} />
    </Container>
  );
};
