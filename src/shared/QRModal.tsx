import { BlurView } from 'expo-blur';
import { useEffect, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';
import { isTransparencyReduced } from '@/device/transparency';
import { contentOffset } from './sizes';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { statusText } from './code/StatusBanner';
import { Overlay } from './Overlay';
import { Close } from './icons';
import { QR, type CodeProps } from './QR';
import { useRailWidth } from './railWidth';
import { SafeTouchable } from './SafeTouchable';
import { PressArea } from './Touchable';
import { useModalBoolean } from './useModalBoolean';

interface Props extends CodeProps {
  show: boolean;
  onCancel: () => void;
  isGreen?: boolean;
  /** For screen readers. */
  productName: string;
}

const Middle = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
`;

const CloseButton = styled(SafeTouchable)`
  position: absolute;
  top: ${contentOffset}px;
  left: 4px;
  width: 50px;
  height: 50px;
  align-items: center;
  justify-content: center;
`;

const Content = ({ onCancel, productName, nameId, ...code }: Omit<Props, 'show'> & { nameId: string }) => {
  const [isOpaque, setOpaque] = useState(false);
  const rail = useRailWidth();
  useEffect(() => {
    void logEvent('SCREEN_MYTICKETS_DETAIL_QR');
    void isTransparencyReduced().then(setOpaque);
  }, []);

  return (
    <>
      {isOpaque ? (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: '#ffffff' }]} />
      ) : (
        <BlurView tint="dark" intensity={100} style={StyleSheet.absoluteFill} />
      )}
      <Middle style={{ marginLeft: rail }}>
        <AccessibilityFocuser>
          <View
            id={nameId}
            accessible
            accessibilityRole="image"
            accessibilityLiveRegion="polite"
            accessibilityLabel={t('acc_ticket_details_qr_label', {
              productName,
              status: statusText(code.isExpired),
            })}
          >
            <QR {...code} isFullScreen />
          </View>
        </AccessibilityFocuser>
      </Middle>
      {/* A press anywhere closes the modal; screen readers have the button. */}
      <PressArea
        accessible={false}
        importantForAccessibility="no"
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={onCancel}
      />
      <CloseButton
        accessible
        accessibilityRole="button"
        accessibilityLabel={t('acc_navigation_close_label')}
        accessibilityHint={t('acc_navigation_close_hint')}
        onPress={onCancel}
      >
        <Close XL tintColor={isOpaque ? '#000000' : '#ffffff'} />
      </CloseButton>
    </>
  );
};

/** Shows a code in full screen. */
export const QRModal = ({ show, ...content }: Props) => {
  const nameId = useId();
  // Dialogs wait until it is closed: iOS can't show them above it.
  useModalBoolean(show);
  return (
    <Overlay fades isOpen={show} dimming={0} labelledBy={nameId} onClose={content.onCancel}>
      <Content {...content} nameId={nameId} />
    </Overlay>
  );
};
