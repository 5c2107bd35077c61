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
import { KeyboardAvoidingView, Platform } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { AccessibilityContext } from './AccessibilityContext';
import { Overlay } from './Overlay';
import { ScrollingContent } from './ScrollingContent';
import { DIALOG_MARGIN, useCorrectedSafeAreaInsets } from './dialogLayout';
import { Close } from './icons';
import { Touchable } from './Touchable';
import { useIsWide } from './useIsWide';
import { useModalBoolean } from './useModalBoolean';

export interface DialogProps {
  visible: boolean;
  /** Shows at once, without waiting for other dialogs. */
  forceVisible?: boolean;
  showClose?: boolean;
  /** Lets the header reach under the close button, for a picture or a band of colour. */
  allowHeaderBehindClose?: boolean;
  /** Draws the close button on a ground of its own, so that it is seen on a picture. */
  backdropClose?: boolean;
  /** Logged each time the dialog shows. */
  onOpenEvent?: string;
  /** Not even a tapped notification closes it. */
  mustBeAnswered?: boolean;
  /** Asked to close: by its button, a press beside it, the back button or the screen reader. */
  onDialogClose?: () => void;
  onModalHide?: () => void;
  /** One each of `Dialog.Header`, `Dialog.Content` and `Dialog.Footer`; nothing else is drawn, no styled copy either. */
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
  box-shadow: 0px 0px 15px rgba(0, 0, 0, 0.2);
`;

const Header = styled.View<{ $besideClose: boolean }>`
  margin-right: ${({ $besideClose }) => ($besideClose ? 56 : 0)}px;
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

/** The one frame for everything that must be answered first. It waits until no other dialog shows. */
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
        {/* No padding of the view around it: the keyboard's takes its place. */}
        <Box style={{ marginBottom: insets.bottom + DIALOG_MARGIN.bottom }}>
          <Header id={header ? nameId : undefined} $besideClose={showClose && !allowHeaderBehindClose}>
            {header}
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
