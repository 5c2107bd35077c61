import type { ComponentProps, ReactNode } from 'react';
import styled from 'styled-components/native';
import { Button } from './Button';
import { Dialog } from './Dialog';
import { Picture } from './Picture';
import { Text } from './Text';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  picture: ComponentProps<typeof Picture>['name'];
  title: string;
  buttonText: string;
  onPress: () => void;
  /** Why it is needed and what to do. */
  children: ReactNode;
}

const Head = styled(Picture)`
  height: 195px;
  overflow: hidden;
  border-radius: 8px 8px 0 0;
`;

const Title = styled(Text)`
  padding: 16px 16px 0;
`;

const Reasons = styled.View`
  padding: 16px;
`;

/** Stands between a feature and something that the phone has to allow first. */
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
      <Head name={picture} />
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
