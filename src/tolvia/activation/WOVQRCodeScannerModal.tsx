import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { TolviaCamera } from '@/device/tolvia';
import { Close } from '@/shared/icons';
import { Overlay } from '@/shared/Overlay';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { contentOffset } from '@/shared/sizes';
import { fixedLetters } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { useModalBoolean } from '@/shared/useModalBoolean';
import { t } from '@/utils/translate';

const WHITE = '#ffffff';

/** The texts must fit above and below the frame. */
const MAX_FONT_SCALE = 1.2;

const Ground = styled.View`
  flex: 1;
  background-color: #000000;
`;

const Middle = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  align-items: center;
  justify-content: center;
  gap: 24px;
  padding: 24px;
`;

const Panel = styled.View`
  padding: 12px 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.tolvia.qrScreen.background};
`;

const CloseButton = styled(SafeTouchable)`
  position: absolute;
  top: ${contentOffset + 12}px;
  left: 16px;
  width: 24px;
  height: 24px;
`;

const corners: ViewStyle[] = [
  { top: 0, left: 0, borderTopWidth: 6, borderLeftWidth: 6 },
  { top: 0, right: 0, borderTopWidth: 6, borderRightWidth: 6 },
  { bottom: 0, left: 0, borderBottomWidth: 6, borderLeftWidth: 6 },
  { bottom: 0, right: 0, borderBottomWidth: 6, borderRightWidth: 6 },
];

/** The frame in which the code should be. */
const Target = () => {
  const { width, height } = useWindowDimensions();
  const side = Math.min(width, height * 0.5) * 0.8;
  return (
    <View style={{ width: side, height: side }}>
      {corners.map((corner, index) => (
        <View
          key={index}
          style={[{ position: 'absolute', width: 30, height: 30, borderColor: WHITE }, corner]}
        />
      ))}
    </View>
  );
};

interface Props {
  visible: boolean;
  /** The validation continues after closing. */
  onClose: () => void;
}

/** Scans the code in the vehicle. */
export const WOVQRCodeScannerModal = ({ visible, onClose }: Props) => {
  const isItsTurn = useModalBoolean(visible);
  return (
    <Overlay fades isOpen={visible && isItsTurn} dimming={1} onClose={onClose}>
      <Ground style={fixedLetters}>
        <Middle>
          {/* Only visible if the camera shows nothing. */}
          <Text style={{ color: WHITE, textAlign: 'center' }}>{t('wov_camera_validation_error')}</Text>
        </Middle>
        <TolviaCamera style={StyleSheet.absoluteFill} />
        <Middle pointerEvents="none">
          <Panel>
            <Text
              large
              bold
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              color="tolvia.qrScreen.text"
              style={{ textAlign: 'center' }}
            >
              {t('tolvia_scan_qr_code_message')}
            </Text>
          </Panel>
          <Target />
          <Panel>
            <Text
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              color="tolvia.qrScreen.text"
              style={{ textAlign: 'center' }}
            >
              {t('tolvia_make_sure_qr_code_is_in_square_message')}
            </Text>
          </Panel>
        </Middle>
        <CloseButton
          accessibilityRole="button"
          accessibilityLabel={t('acc_navigation_close_label')}
          accessibilityHint={t('acc_navigation_close_hint')}
          hitSlop={12}
          onPress={onClose}
        >
          <Close large tintColor={WHITE} />
        </CloseButton>
      </Ground>
    </Overlay>
  );
};
