import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { Glyph } from '@/shared/Glyph';
import { mdiMinus, mdiPlus } from '@/shared/moreGlyphs';
import { Text } from '@/shared/Text';
import { Touchable } from '@/shared/Touchable';
import { t } from '@/utils/translate';
import { countedName } from './catalogue/startCase';

interface CircleProps {
  kind: 'minus' | 'plus';
  canMove: boolean;
  onPress: () => void;
}

const Ring = styled(Touchable)<{ $colour: string; $dim: boolean }>`
  width: 48px;
  height: 48px;
  align-items: center;
  justify-content: center;
  border: 2px solid ${({ $colour }) => $colour};
  border-radius: 24px;
  background-color: ${({ $colour }) => $colour};
  opacity: ${({ $dim }) => ($dim ? 0.3 : 1)};
`;

const Circle = ({ kind, canMove, onPress }: CircleProps) => {
  const { background, text } = useTheme().ticketComponent.default[`${kind}Button`];
  const key = kind === 'minus' ? 'min' : 'plus';
  return (
    <Ring
      $colour={background}
      $dim={!canMove}
      {...accessibilityProps({ accessibilityElementsHidden: !canMove })}
      accessibilityRole="button"
      accessibilityLabel={t(`acc_buy_products_product_counter_${key}_label`)}
      accessibilityHint={t(`acc_buy_products_product_counter_${key}_hint`)}
      activeOpacity={canMove ? 0.6 : 1}
      disabled={!canMove}
      onPress={onPress}
    >
      <Glyph name={kind === 'minus' ? mdiMinus : mdiPlus} size={28} color={text} />
    </Ring>
  );
};

interface Props {
  ticketName: string;
  value: number;
  min?: number;
  max: number;
  onChange: (value: number) => void;
  isDisabled: boolean;
}

/** Sets the number of tickets or travellers. */
export const ProductCounter = ({ ticketName, value, min = 1, max, onChange, isDisabled }: Props) => {
  const canFall = !isDisabled && value > min;
  const canRise = !isDisabled && value < max;
  return (
    <View
      {...accessibilityProps({ accessibilityElementsHidden: !canFall && !canRise })}
      style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 }}
    >
      <Circle kind="minus" canMove={canFall} onPress={() => onChange(Math.max(value - 1, min))} />
      <Text
        XL
        bold
        accessibilityLabel={`${value} ${countedName(ticketName, value)}`}
        style={{ minWidth: 16, textAlign: 'center' }}
      >
        {value}
      </Text>
      <Circle kind="plus" canMove={canRise} onPress={() => onChange(Math.min(value + 1, max))} />
    </View>
  );
};
