import styled from 'styled-components/native';
import { ClickableCard } from '@/shared/Card';
import { SettingsSwitch } from '@/shared/SettingsSwitch';
import { Text } from '@/shared/Text';
import { containerAccessibilityRoleSwitch } from '@/store/deviceInfo';
import { t } from '@/utils/translate';

const Card = styled(ClickableCard)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

interface Props {
  isGiven: boolean;
  onChange: (given: boolean) => void;
}

export const ConsentCard = ({ isGiven, onChange }: Props) => {
  const text = t('personal_travel_information_get_personal_travel_information');
  return (
    <Card
      accessibilityRole={containerAccessibilityRoleSwitch}
      accessibilityState={{ checked: isGiven }}
      accessibilityLabel={text}
      onPress={() => onChange(!isGiven)}
    >
      <Text medium style={{ flex: 1 }}>
        {text}
      </Text>
      <SettingsSwitch value={isGiven} onValueChange={onChange} />
    </Card>
  );
};
