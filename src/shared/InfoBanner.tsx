import type { ReactNode } from 'react';
import { Animated, Platform, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { t } from '@/utils/translate';
import { asOneElement } from './accessibilityProps';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { AnimatedRefresh } from './AnimatedRefresh';
import { Close } from './icons';
import { InfoBlueCircle } from './homeIcons';
import { useSlideIn } from './motion/useSlideIn';
import { SafeTouchable } from './SafeTouchable';

interface Props {
  visible: boolean;
  children: ReactNode;
  /** Adds a refresh icon; the whole banner is the button. */
  showRefresh?: boolean;
  loading?: boolean;
  onPress?: () => void;
  onClosePressed?: () => void;
  accessibilityLabel?: string;
}

const Strip = styled(Animated.View)`
  width: 100%;
  flex-direction: row;
  align-items: center;
  background-color: ${({ theme }) => theme.routeplanner.realtimeBanner.background};
`;

const Stripe = styled.View`
  width: 2px;
  align-self: stretch;
  background-color: ${({ theme }) => theme.routeplanner.realtimeBanner.border};
`;

const content = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  paddingVertical: 10,
  paddingLeft: 10,
  paddingRight: 16,
} as const;

/** A banner with a hint on the content below. */
export const InfoBanner = ({
  visible,
  children,
  showRefresh = false,
  loading = false,
  onPress,
  onClosePressed,
  accessibilityLabel,
}: Props) => {
  const theme = useTheme();
  const look = useSlideIn(visible, -50);
  if (!visible) return null;

  const message = (
    <>
      <InfoBlueCircle large />
      <View {...(!showRefresh && asOneElement(accessibilityLabel))} style={{ flex: 1 }}>
        {children}
      </View>
    </>
  );
  return (
    // With a keyboard the focus isn't moved; screen readers announce the banner.
    <Strip accessibilityLiveRegion="polite" style={look}>
      <Stripe />
      <AccessibilityFocuser disabled={Platform.OS === 'web'} style={{ flex: 1 }}>
        {showRefresh ? (
          <SafeTouchable
            accessibilityRole="button"
            accessibilityLabel={accessibilityLabel}
            disabled={loading}
            onPress={onPress}
            style={content}
          >
            {message}
            <AnimatedRefresh
              loading={loading}
              tintColor={theme.routeplanner.realtimeBanner.text}
              style={{ width: 24, height: 24 }}
            />
          </SafeTouchable>
        ) : (
          <View style={content}>
            {message}
            {onClosePressed && (
              <SafeTouchable
                accessibilityRole="button"
                accessibilityLabel={t('acc_close_label')}
                hitSlop={12}
                onPress={onClosePressed}
              >
                <Close large tintColor={theme.font.defaultColor} />
              </SafeTouchable>
            )}
          </View>
        )}
      </AccessibilityFocuser>
    </Strip>
  );
};
