import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { asOneElement } from '@/shared/accessibilityProps';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { stripeColor, type AnnouncementColor } from './colors';

interface Props {
  color: AnnouncementColor;
  /** An icon or a line's badge. */
  picture: ReactNode;
  title?: string | null;
  children?: ReactNode;
  /** The dates on which it is valid. */
  dates: ReactNode;
  accessibilityLabel?: string;
  /** Without it the card can't be pressed. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const Content = styled.View`
  flex: 1;
  gap: 12px;
`;

const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const Title = styled(Text)`
  flex: 1;
`;

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.detourCard.separator};
`;

export const AnnouncementCard = ({
  color,
  picture,
  title,
  children,
  dates,
  accessibilityLabel,
  onPress,
  style,
}: Props) => {
  const theme = useTheme();
  const look: ViewStyle = {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    borderLeftWidth: 4,
    borderLeftColor: stripeColor(theme, color),
    backgroundColor: theme.card.background,
  };
  const content = (
    <>
      {picture}
      <Content>
        {onPress && (
          <TitleRow>
            <Title bold>{title}</Title>
            <ArrowRight large />
          </TitleRow>
        )}
        {children}
        <Separator />
        {dates}
      </Content>
    </>
  );
  return onPress ? (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={t('acc_detour_card_hint')}
      activeOpacity={0.7}
      onPress={onPress}
      style={[look, style]}
    >
      {content}
    </SafeTouchable>
  ) : (
    <View {...asOneElement(accessibilityLabel)} style={[look, style]}>
      {content}
    </View>
  );
};
