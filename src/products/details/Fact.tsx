import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Icon } from '@/shared/icons';
import { asOneElement } from '@/shared/accessibilityProps';
import { Text } from '@/shared/Text';
import type { ThemePath } from '@/shared/theme';
import { IconContainer, InfoRow } from '../ticketDetailsStyles';

interface Props {
  icon: Icon;
  label: string;
  value: string;
  color?: ThemePath;
}

/** One thing that a ticket says of itself. */
export const Fact = ({ icon: Picture, label, value, color }: Props) => {
  const theme = useTheme();
  return (
    <InfoRow {...asOneElement(`${label}: ${value}`)}>
      <IconContainer>
        <Picture large tintColor={theme.font.defaultColor} />
      </IconContainer>
      <View style={{ flex: 1, marginLeft: 12, gap: 2 }}>
        <Text small light>
          {label}
        </Text>
        <Text medium color={color}>
          {value}
        </Text>
      </View>
    </InfoRow>
  );
};
