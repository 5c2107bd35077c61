import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import styled, { css } from 'styled-components/native';
import { RaveloNotificationIcon } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { closeOverlays } from '@/shared/closeOverlays';
import { isIOS } from '@/store/deviceInfo';
import { t } from '@/utils/translate';
import { banner, type Banner } from './notice/notices';
import { Slide } from './notice/Slide';
import { Snackbar } from './notice/Snackbar';

const floating = css`
  margin: 8px 8px 0;
  border-radius: 16px;
  shadow-color: ${({ theme }) => theme.notification.shadow};
  shadow-offset: 0 2px;
  shadow-opacity: 0.3;
  shadow-radius: 20px;
`;

const edged = css`
  border: 1px solid ${({ theme }) => theme.notification.border};
`;

const Box = styled(SafeTouchable)<{ $inset: number }>`
  padding: 12px 16px 16px;
  gap: 4px;
  background-color: ${({ theme }) => theme.notification.background};
  ${isIOS() ? floating : edged}
  ${({ $inset }) => (isIOS() ? `margin-top: ${$inset + 8}px;` : `padding-top: ${$inset + 12}px;`)}
`;

const Sender = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 6px;
  margin-bottom: 4px;
`;

const Time = styled(Text)`
  margin-left: auto;
`;

const BannerView = ({ heading, text, onPress, onLongPress }: Banner) => {
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  const press = () => {
    banner.hide();
    if (onPress) closeOverlays(onPress);
  };
  return (
    <Box accessible accessibilityRole="button" $inset={top} onPress={press} onLongPress={onLongPress}>
      <Sender>
        <RaveloNotificationIcon small />
        <Text small light>
          RAVELO
        </Text>
        <Time small light>
          {t('now')}
        </Time>
      </Sender>
      {heading && <Text bold>{heading}</Text>}
      {text && <Text>{text}</Text>}
    </Box>
  );
};

/** Notifications and snackbars while the app is in the foreground. */
export const InAppNotification = () => (
  <>
    <Slide content={banner.useShown()}>{shown => <BannerView {...shown} />}</Slide>
    <Snackbar />
  </>
);
