import { useMemo } from 'react';
import { Image, useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { asCard } from './asCard';
import { AztecCode } from './code/AztecCode';
import { Drawing } from './code/Drawing';
import { qrMatrix } from './code/matrix';
import { StatusBanner, type CodeStatus } from './code/StatusBanner';
import { useMaxBrightness } from './code/useMaxBrightness';
import { column } from './styleUtil';

export interface CodeProps {
  /** The text to encode, or for "BASE64" the image itself. */
  value: string;
  /** "QRCODE", "AZTEC" or "BASE64" (a JPEG). For other types only the status is shown. */
  qrType?: string;
  hideBanner?: boolean;
  isExpired?: boolean;
}

interface Props extends CodeProps, CodeStatus {
  disableFlash?: boolean;
  isFullScreen?: boolean;
}

const QUIET_ZONE = 24;

const Container = styled.View<{ $status: CodeStatus }>`
  align-items: center;
  border-radius: 8px;
  overflow: hidden;
  background-color: #ffffff;
  ${({ theme, $status: { isExpired, isGreen } }) => {
    const colour = isExpired ? theme.font.redColor : isGreen && theme.digitalTravelDetails.qrBorder1;
    return colour && `border: 2px solid ${colour};`;
  }}
`;

/** In landscape the code is reduced to stay completely visible. */
const useWindow = () => {
  const { width, height } = useWindowDimensions();
  return { width: Math.min(width, height * 0.75), height };
};

/** If the text is too long for a code, the rest of the ticket is still shown. */
const encode = (value: string) => {
  try {
    return qrMatrix(value);
  } catch {
    return undefined;
  }
};

const QrCode = ({ value, size }: { value: string; size: number }) => {
  const matrix = useMemo(() => encode(value), [value]);
  return <Drawing matrix={matrix} size={size} margin={QUIET_ZONE} />;
};

const Code = ({ value, qrType = 'QRCODE', isFullScreen }: Props) => {
  const { width, height } = useWindow();
  switch (qrType) {
    case 'QRCODE':
      return (
        <QrCode value={value} size={isFullScreen ? width * 0.9 : Math.min(width * 0.8, column.maxWidth)} />
      );
    case 'AZTEC':
      return <AztecCode value={value} size={isFullScreen ? width * 0.14 : height / 20} />;
    case 'BASE64': {
      const side = width * (isFullScreen ? 0.9 : 0.55);
      return (
        <Image source={{ uri: `data:image/jpeg;base64,${value}` }} style={{ width: side, height: side }} />
      );
    }
    default:
      return null;
  }
};

/** A ticket's code, with the screen at full brightness. */
export const QR = (props: Props) => {
  const { hideBanner, isExpired, isGreen, disableFlash, isFullScreen } = props;
  const isWide = useWindowDimensions().width > column.maxWidth;
  useMaxBrightness();
  return (
    <Container
      {...asCard}
      $status={{ isExpired, isGreen }}
      // As wide as the ticket below it.
      style={isWide && !isFullScreen && { width: column.maxWidth }}
    >
      <Code {...props} />
      {!hideBanner && (
        <StatusBanner
          isExpired={isExpired}
          isGreen={isGreen}
          disableFlash={disableFlash}
          isFullScreen={isFullScreen}
        />
      )}
    </Container>
  );
};
