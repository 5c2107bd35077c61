import { useState } from 'react';
import styled from 'styled-components/native';
import { t } from '@/utils/translate';
import { useInterval } from '../sharedHooks';
import { Text } from '../Text';
import type { Theme } from '../theme';

const FLASH = 500;

export interface CodeStatus {
  isExpired?: boolean;
  isGreen?: boolean;
}

interface Props extends CodeStatus {
  disableFlash?: boolean;
  isFullScreen?: boolean;
}

type Colours = [first: string, second: string];

/** Expired codes are always red. */
const coloursOf = ({ isExpired, isGreen }: CodeStatus, theme: Theme): Colours => {
  if (isExpired) return [theme.font.redColor, theme.font.redColor];
  const { qrBorder1, qrBorder2 } = theme.digitalTravelDetails;
  if (isGreen) return [qrBorder1, qrBorder2];
  const { background1, background2 } = theme.ticketComponent.default.controlCode;
  return [background1, background2];
};

export const statusText = (isExpired?: boolean) =>
  t(isExpired ? 'ticket_details_ticket_expired' : 'ticket_details_ticket_active');

const Band = styled.View<{ $status: CodeStatus; $isSecond: boolean; $isFullScreen: boolean }>`
  width: 100%;
  align-items: center;
  padding: ${({ $isFullScreen }) => ($isFullScreen ? 12 : 8)}px;
  background-color: ${({ theme, $status, $isSecond }) => coloursOf($status, theme)[$isSecond ? 1 : 0]};
`;

/** Animated, so that inspectors can recognise a screenshot. */
export const StatusBanner = ({ isExpired, isGreen, disableFlash, isFullScreen = false }: Props) => {
  const [isSecond, setSecond] = useState(false);
  useInterval(() => setSecond(!isSecond), FLASH);
  const color = isExpired
    ? 'ticketDetails.qr.expired.footerText'
    : isGreen
      ? 'digitalTravelDetails.qrStatus'
      : 'ticketDetails.qr.default.footerText';
  return (
    <Band $status={{ isExpired, isGreen }} $isSecond={isSecond && !disableFlash} $isFullScreen={isFullScreen}>
      <Text bold color={color}>
        {statusText(isExpired)}
      </Text>
    </Band>
  );
};
