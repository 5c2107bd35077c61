import type { ReactElement, ReactNode } from 'react';
import styled from 'styled-components/native';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { AlertButton } from './parts/AlertButton';
import { Dialog, type DialogProps } from './Dialog';
import { Markdown } from './Markdown';
import { Text } from './Text';

interface Props extends Pick<DialogProps, 'visible' | 'forceVisible' | 'onModalHide'> {
  title?: string;
  description?: string;
  useMarkdownDescription?: boolean;
  /** An element that fills its container, such as a `Picture`. */
  imageSource?: ReactElement;
  imageHeight?: number;
  /** Below the description. */
  children?: ReactNode;
  cancelButtonText?: string;
  /** Called whenever the alert is closed, not only by its button. */
  cancelButtonOnPress?: () => void;
  secondaryButtonText?: string;
  secondaryButtonOnPress?: () => void;
  actionButtonText?: string;
  actionButtonOnPress?: () => void;
  loading?: boolean;
  /** Removes the close button. */
  forceAccept?: boolean;
}

const Heading = styled.View`
  min-height: 24px;
  margin: 16px 24px 0 16px;
`;

const Body = styled.View`
  padding: 12px 16px 24px;
  gap: 12px;
`;

const PictureRow = styled.View<{ $height: number }>`
  height: ${({ $height }) => $height}px;
`;

const Buttons = styled.View`
  flex-flow: row wrap;
  column-gap: 2px;
  align-items: stretch;
  overflow: hidden;
  border-bottom-left-radius: 8px;
  border-bottom-right-radius: 8px;
  background-color: ${({ theme }) => theme.modal.button.background};
`;

/** A dialog with a title, a text and buttons. */
export const Alert = ({
  title,
  description,
  useMarkdownDescription = false,
  imageSource,
  imageHeight = 120,
  children,
  cancelButtonText,
  cancelButtonOnPress,
  secondaryButtonText,
  secondaryButtonOnPress,
  actionButtonText,
  actionButtonOnPress,
  loading = false,
  forceAccept = false,
  ...dialog
}: Props) => (
  <Dialog
    {...dialog}
    showClose={!forceAccept}
    mustBeAnswered={forceAccept}
    onDialogClose={cancelButtonOnPress}
  >
    <Dialog.Header>
      <Heading>
        <AccessibilityFocuser>
          {title ? (
            <Text XL bold accessibilityRole="header">
              {title}
            </Text>
          ) : null}
        </AccessibilityFocuser>
      </Heading>
    </Dialog.Header>
    <Dialog.Content>
      <Body>
        {imageSource && <PictureRow $height={imageHeight}>{imageSource}</PictureRow>}
        {description &&
          (useMarkdownDescription ? (
            <Markdown large light content={description} />
          ) : (
            <Text large light>
              {description}
            </Text>
          ))}
        {children}
      </Body>
    </Dialog.Content>
    {(secondaryButtonText || cancelButtonText || actionButtonText) && (
      <Dialog.Footer>
        <Buttons>
          {secondaryButtonText && <AlertButton text={secondaryButtonText} onPress={secondaryButtonOnPress} />}
          {cancelButtonText && <AlertButton text={cancelButtonText} onPress={cancelButtonOnPress} />}
          {actionButtonText && (
            <AlertButton emphasize text={actionButtonText} loading={loading} onPress={actionButtonOnPress} />
          )}
        </Buttons>
      </Dialog.Footer>
    )}
  </Dialog>
);
