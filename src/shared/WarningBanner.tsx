import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { t } from '@/utils/translate';
import { Button } from './Button';
import { Glyph } from './Glyph';
import { mdiOpenInNew } from './glyphs';
import { Close } from './icons';
import { SafeTouchable } from './SafeTouchable';
import { Text } from './Text';

interface Props {
  bodyText: string;
  titleText?: string;
  /** Uses larger text and a full-width button. */
  biggerText?: boolean;
  linkText?: string;
  onLinkPress?: () => void;
  /** An icon for links that leave the app. */
  showIcon?: boolean;
  ctaSubtitle?: string;
  ctaButtonText?: string;
  onButtonPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  success?: boolean;
  loadingText?: string;
  successText?: string;
  secondaryButtonText?: string;
  secondaryButtonOnPress?: () => void;
  secondaryButtonLoading?: boolean;
  onDismiss?: () => void;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

const Card = styled.View<{ $background?: string }>`
  align-self: stretch;
  padding: 16px;
  border-width: 2px;
  border-color: ${({ theme }) => theme.card.yellowBorder};
  border-radius: 8px;
  background-color: ${({ theme, $background }) => $background ?? theme.card.background};
`;

const Closer = styled(SafeTouchable)`
  position: absolute;
  top: 16px;
  right: 24px;
  z-index: 1;
`;

const Link = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 4px;
  margin-bottom: 8px;
`;

/** A warning about something that the traveller can fix. */
export const WarningBanner = ({
  bodyText,
  titleText,
  biggerText = false,
  linkText,
  onLinkPress,
  showIcon = false,
  ctaSubtitle,
  ctaButtonText,
  onButtonPress,
  disabled = false,
  loading = false,
  success = false,
  loadingText,
  successText,
  secondaryButtonText,
  secondaryButtonOnPress,
  secondaryButtonLoading = false,
  onDismiss,
  backgroundColor,
  style,
}: Props) => {
  const isSmall = !biggerText;
  return (
    <Card accessible={false} $background={backgroundColor} style={style}>
      <Closer
        accessibilityRole="button"
        accessibilityLabel={t('acc_tap_to_hide_warning')}
        hitSlop={12}
        onPress={() => onDismiss?.()}
      >
        <Close large />
      </Closer>
      {titleText && (
        <Text
          small={isSmall}
          medium={isSmall}
          XL={biggerText}
          bold={biggerText}
          style={{ marginBottom: 8, marginRight: 44 }}
        >
          {titleText}
        </Text>
      )}
      <Text
        light
        small={isSmall}
        style={{ marginBottom: linkText || ctaSubtitle ? 8 : 16, marginRight: titleText ? 0 : 44 }}
      >
        {bodyText}
      </Text>
      {linkText && (
        <Link accessibilityRole="button" onPress={() => onLinkPress?.()}>
          <Text bold underline small={isSmall}>
            {linkText}
          </Text>
          {showIcon && <Glyph name={mdiOpenInNew} size={15} color="#999" />}
        </Link>
      )}
      {ctaSubtitle && (
        <Text medium small={isSmall} style={{ marginBottom: 16 }}>
          {ctaSubtitle}
        </Text>
      )}
      {ctaButtonText && (
        <Button
          text={ctaButtonText}
          {...{ disabled, loading, success, loadingText, successText }}
          style={{ alignSelf: biggerText ? 'stretch' : 'flex-start' }}
          onPress={() => onButtonPress?.()}
        />
      )}
      {secondaryButtonText && (
        <Button
          type="secondary"
          text={secondaryButtonText}
          loading={secondaryButtonLoading}
          style={{ marginTop: 8 }}
          onPress={() => secondaryButtonOnPress?.()}
        />
      )}
    </Card>
  );
};
