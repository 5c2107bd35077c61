import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { InfoGray } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const Row = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 8px 12px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.screen.background};
`;

/** Replaces the button of a ticket that can't be activated yet. */
export const NotActivatableWarning = ({ onPress }: { onPress?: () => void }) => {
  const { defaultColor } = useTheme().font;
  return (
    <Row accessibilityRole="button" onPress={onPress}>
      <View style={{ flex: 1 }}>
        <Text bold>{t('tickets_not_activatable_title')}</Text>
        <Text small light>
          {t('tickets_not_activatable_description')}
        </Text>
      </View>
      <InfoGray tintColor={defaultColor} style={{ width: 44, height: 44, opacity: 0.5 }} />
    </Row>
  );
};
