import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Icon } from './icons';
import { asOneElement } from './accessibilityProps';
import { Text } from './Text';
import type { ThemePath } from './theme';
import { IconContainer, InfoRow } from './codeStyles';

interface Props {
  icon: Icon;
  label: string;
  value: string;
  color?: ThemePath;
}

/** A label and a value with an icon, for tickets and travel passes. */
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
