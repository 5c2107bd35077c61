import type { ComponentProps, ReactNode } from 'react';
import styled from 'styled-components/native';
import { Button } from './Button';
import { Dialog } from './Dialog';
import { Band } from './dialogParts';
import { Picture } from './Picture';
import { Text } from './Text';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  picture: ComponentProps<typeof Picture>['name'];
  title: string;
  buttonText: string;
  onPress: () => void;
  /** Explains why the permission is needed and how to give it. */
  children: ReactNode;
}

const Title = styled(Text)`
  padding: 16px 16px 0;
`;

const Reasons = styled.View`
  padding: 16px;
`;

/** Shown before a feature that needs a permission. */
export const PermissionDialog = ({
  isVisible,
  onClose,
  picture,
  title,
  buttonText,
  onPress,
  children,
}: Props) => (
  <Dialog visible={isVisible} allowHeaderBehindClose onDialogClose={onClose}>
    <Dialog.Header>
      <Band height={195} color="transparent">
        <Picture name={picture} style={{ width: '100%', height: '100%' }} />
      </Band>
      <Title large bold accessibilityRole="header">
        {title}
      </Title>
    </Dialog.Header>
    <Dialog.Content>
      <Reasons>{children}</Reasons>
    </Dialog.Content>
    <Dialog.Footer style={{ padding: 16, paddingTop: 0 }}>
      <Button text={buttonText} onPress={onPress} />
    </Dialog.Footer>
  </Dialog>
);
