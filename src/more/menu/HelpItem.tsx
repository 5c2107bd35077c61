import styled from 'styled-components/native';
import { ClickableCard } from '@/shared/Card';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { MenuPicture } from './MenuPicture';

const Row = styled(ClickableCard)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  margin-top: 16px;
`;

export const HelpItem = ({ onPress }: { onPress: () => void }) => (
  <Row accessibilityRole="button" onPress={onPress}>
    <Text bold style={{ flex: 1 }}>
      {t('help_and_contact_cta')}
    </Text>
    <MenuPicture name="feedback" />
  </Row>
);
