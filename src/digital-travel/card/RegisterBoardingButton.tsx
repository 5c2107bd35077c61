import { StyleSheet, useWindowDimensions, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { colors } from '@/shared/theme';
import { Loop } from '@/shared/Loop';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { shadow } from '@/shared/shadow';
import { Text } from '@/shared/Text';
import { Svg } from '@/shared/vector';
import { t } from '@/utils/translate';
import { PhoneIcon } from '../button/PhoneIcon';

interface Props {
  isAllowed: boolean;
  /** Lower, for travellers on board, to whom the card above is more important. */
  isCompact: boolean;
  isFlat: boolean;
  onPress: () => void;
}

/** The width in the design; the button scales with the window up to the maximum below. */
const DRAWN = 327;
const WIDEST = 400;

const Frame = styled(SafeTouchable)`
  width: 100%;
  border-radius: 12px;
`;

const Face = styled.View`
  flex-direction: row;
  align-items: center;
  overflow: hidden;
  border: 2px solid ${({ theme }) => theme.card.yellowBorder};
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

const styles = StyleSheet.create({
  picture: { position: 'absolute', left: 0, top: 0, bottom: 0, justifyContent: 'center' },
  words: { flex: 1, marginVertical: 8, marginRight: 8 },
  arrow: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  sheen: { position: 'absolute', top: -20, bottom: -20, left: -80, width: 40, opacity: 0.35 },
  slope: { flex: 1, transform: [{ skewX: '-20deg' }] },
});

/** A reflection that moves across the button for one second in three. */
const Sheen = () => {
  const isDark = useTheme().name === 'dark';
  return (
    <Loop shift={[0, 1200]} duration={3000} style={styles.sheen}>
      <View style={[styles.slope, { backgroundColor: isDark ? colors.neutral500 : colors.fire100 }]} />
    </Loop>
  );
};

/** The large button for boarding. */
export const RegisterBoardingButton = ({ isAllowed, isCompact, isFlat, onPress }: Props) => {
  const theme = useTheme();
  const width = Math.min(useWindowDimensions().width - 48, WIDEST);
  const height = width / (isCompact ? 65 / 14 : DRAWN / 84);
  const margin = isCompact ? 60 : 76;
  return (
    <Frame
      accessible
      accessibilityRole="button"
      accessibilityLabel={t('digital_travel_checkin_button')}
      activeOpacity={0.7}
      disabled={!isAllowed}
      onPress={onPress}
      style={[!isFlat && shadow, { opacity: isAllowed ? 1 : 0.4 }]}
    >
      <Face style={{ minHeight: height }}>
        <View style={styles.picture}>
          <Svg width={margin} height={margin} viewBox="0 0 48 48" aria-hidden>
            <PhoneIcon x={24} y={24} scale={isCompact ? 1.2 : 1.1} />
          </Svg>
        </View>
        {isAllowed && <Sheen />}
        <Text large medium style={[styles.words, { marginLeft: margin }]}>
          {t('digital_travel_checkin_button')}
        </Text>
        <View
          style={[styles.arrow, { width: (width / DRAWN) * 62, backgroundColor: theme.card.yellowBorder }]}
        >
          <ArrowRight XL tintColor={colors.darkBlue} />
        </View>
      </Face>
    </Frame>
  );
};
