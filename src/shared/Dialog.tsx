import {
  Children,
  isValidElement,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  type ComponentType,
  type ReactNode,
} from 'react';
import { KeyboardAvoidingView, Platform, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { AccessibilityContext } from './AccessibilityContext';
import { Overlay } from './Overlay';
import { ScrollingContent } from './ScrollingContent';
import { DIALOG_MARGIN, useCorrectedSafeAreaInsets } from './dialogLayout';
import { Close } from './icons';
import { fillsRow } from './styleUtil';
import { Touchable } from './Touchable';
import { useIsWide } from './useIsWide';
import { useModalBoolean } from './useModalBoolean';

export interface DialogProps {
  visible: boolean;
  /** Shows the dialog at once, without waiting for others to close. */
  forceVisible?: boolean;
  showClose?: boolean;
  /** Extends the header below the close button, for pictures and coloured backgrounds. */
  allowHeaderBehindClose?: boolean;
  /** Gives the close button its own background, for use on pictures. */
  backdropClose?: boolean;
  /** The event to log each time the dialog opens. */
  onOpenEvent?: string;
  /** The dialog stays open even when a notification is tapped. */
  mustBeAnswered?: boolean;
  /** Called by the close button, a press outside, the back button and the screen reader. */
  onDialogClose?: () => void;
  onModalHide?: () => void;
  /**
   * `Dialog.Header`, `Dialog.Content` and `Dialog.Footer`, once each. Other children are ignored, also styled
   * versions of these.
   */
  children?: ReactNode;
}

const DialogHeader = styled.View`
  border-top-left-radius: 8px;
  border-top-right-radius: 8px;
`;

const DialogContent = styled.View``;

const DialogFooter = styled.View`
  border-bottom-left-radius: 8px;
  border-bottom-right-radius: 8px;
`;

const Box = styled.View`
  width: 100%;
  max-width: 560px;
  flex-shrink: 1;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.modal.background};
`;

/** A header whose longest word doesn't fit beside the close button is below it. */
const Header = styled.View`
  flex-direction: row;
  flex-wrap: wrap-reverse;
`;

const CloseRoom = styled.View`
  width: 56px;
  height: 28px;
`;

const CloseButton = styled(Touchable)<{ $onPicture: boolean }>`
  position: absolute;
  top: 16px;
  right: 16px;
  width: 24px;
  height: 24px;
  border-radius: 12px;
  align-items: center;
  justify-content: center;
  ${({ theme, $onPicture }) =>
    $onPicture && `background-color: ${theme.modal.closeIcon.backgroundWithBackgrop};`}
`;

const firstOf = (children: ReactNode, part: ComponentType<never>) =>
  Children.toArray(children).find(child => isValidElement(child) && child.type === part);

/** The common dialog. Waits until no other dialog is open. */
export const Dialog = ({
  visible,
  forceVisible = false,
  showClose = true,
  allowHeaderBehindClose = false,
  backdropClose = false,
  onOpenEvent,
  mustBeAnswered,
  onDialogClose,
  onModalHide,
  children,
}: DialogProps) => {
  const theme = useTheme();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const insets = useCorrectedSafeAreaInsets();
  const nameId = useId();
  const isItsTurn = useModalBoolean(visible);
  const isWide = useIsWide();
  const isShown = forceVisible ? visible : isItsTurn;

  const logOpening = useEffectEvent(() => {
    if (onOpenEvent) void logEvent(onOpenEvent);
  });
  useEffect(() => {
    if (isShown) logOpening();
  }, [isShown]);

  const header = firstOf(children, DialogHeader);
  const dimming = theme.name === 'dark' ? 0.7 : 0.2;
  return (
    <Overlay
      isOpen={isShown}
      dimming={screenReaderEnabled ? 0 : dimming}
      labelledBy={nameId}
      mustBeAnswered={mustBeAnswered}
      onClose={onDialogClose}
      onHidden={onModalHide}
    >
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={Platform.OS === 'ios' ? 75 : 0}
        pointerEvents="box-none"
        style={{
          flex: 1,
          alignItems: 'center',
          justifyContent: isWide ? 'center' : 'flex-end',
          paddingTop: insets.top + DIALOG_MARGIN.top,
          paddingLeft: insets.left + DIALOG_MARGIN.left,
          paddingRight: insets.right + DIALOG_MARGIN.right,
        }}
      >
        {/* A margin, since the surrounding view's padding is set for the keyboard. */}
        <Box
          style={{
            marginBottom: insets.bottom + DIALOG_MARGIN.bottom,
            boxShadow: '0px 0px 15px rgba(0, 0, 0, 0.2)',
          }}
        >
          <Header id={header ? nameId : undefined}>
            <View style={fillsRow}>{header}</View>
            {header && showClose && !allowHeaderBehindClose && <CloseRoom />}
          </Header>
          <ScrollingContent id={header ? undefined : nameId}>
            {firstOf(children, DialogContent)}
          </ScrollingContent>
          {firstOf(children, DialogFooter)}
          {showClose && (
            <CloseButton
              accessible
              accessibilityRole="button"
              accessibilityLabel={t('acc_close_label')}
              hitSlop={12}
              onPress={onDialogClose}
              $onPicture={backdropClose}
            >
              {backdropClose ? (
                <Close medium tintColor={theme.modal.closeIcon.colorWithBackdrop} />
              ) : (
                <Close large />
              )}
            </CloseButton>
          )}
        </Box>
      </KeyboardAvoidingView>
    </Overlay>
  );
};

Dialog.Header = DialogHeader;
Dialog.Content = DialogContent;
Dialog.Footer = DialogFooter;
