import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Text } from '@/shared/Text';
import { PivexLogo } from '../card/PivexLogo';
import { LONG_LENGTH, pivexProviders, SHORT_LENGTH, type PivexProvider } from './cardNumbers';
import { ProviderIcon } from './ProviderIcon';

interface Props {
  provider?: PivexProvider;
  /** Highlights all digits after the issuer's, not only the last ones. */
  isLong: boolean;
}

const grounds: Record<string, string> = {
  629852: '#ffe566',
  308602: '#c9d6f5',
  639653: '#fbd9b0',
  308687: '#c3e6e4',
};

const Card = styled.View`
  width: 100%;
  max-width: 342px;
  aspect-ratio: 1.586;
  align-self: center;
  justify-content: space-between;
  padding: 16px;
  border-radius: 12px;
`;

const Line = styled.View`
  width: 55%;
  height: 8px;
  border-radius: 4px;
  background-color: #1e212333;
`;

const Digits = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

const Wanted = styled.View`
  padding: 2px 4px;
  border: 2px solid #c91512;
  border-radius: 6px;
  background-color: #ffffff;
`;

const example = '1002003004124';

/** Shows where the requested digits are on a card. */
export const CardExample = ({ provider = pivexProviders[0]!, isLong }: Props) => {
  const { family } = useTheme().font;
  const wanted = isLong ? LONG_LENGTH : SHORT_LENGTH;
  const digits = (text: string) => (
    <Text allowFontScaling={false} style={{ fontFamily: family.bold, color: '#1e2123', letterSpacing: 0.5 }}>
      {text}
    </Text>
  );
  return (
    <Card
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      accessibilityElementsHidden
      style={{ backgroundColor: grounds[provider.number] }}
    >
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <PivexLogo />
        <ProviderIcon providerId={provider.number} />
      </View>
      <View style={{ gap: 8 }}>
        <Line />
        <Line style={{ width: '35%' }} />
      </View>
      <Digits>
        {digits(`${provider.number} ${example.slice(0, -wanted)}`)}
        <Wanted>{digits(example.slice(-wanted))}</Wanted>
      </Digits>
    </Card>
  );
};
