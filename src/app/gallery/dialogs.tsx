import { useRef, useState, type ReactElement } from 'react';
import { View } from 'react-native';
import { Picture } from '@/shared/Picture';
import { Text, Subtitle } from '@/shared/Text';
import { Tooltip } from '@/shared/Tooltip';
import type { Example } from '@/shared/Gallery';
import { Alert, Button, Dialog } from '../SharedComponents';

/** A button that opens a dialog. */
export const Opener = ({ of }: { of: (isOpen: boolean, close: () => void) => ReactElement }) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button type="secondary" text="Open" onPress={() => setOpen(true)} />
      {of(isOpen, () => setOpen(false))}
    </>
  );
};

const greetings = ['You are online again', 'A new message'];

/** Opens two dialogs at once: the second waits until the first is closed. */
const TwoAtOnce = () => {
  const [open, setOpen] = useState<string[]>([]);
  return (
    <>
      <Button type="secondary" text="Open" onPress={() => setOpen(greetings)} />
      {greetings.map(title => (
        <Alert
          key={title}
          visible={open.includes(title)}
          title={title}
          cancelButtonOnPress={() => setOpen(open.filter(other => other !== title))}
        />
      ))}
    </>
  );
};

const Pointer = () => {
  const [isOpen, setOpen] = useState(false);
  const anchor = useRef<View>(null);
  return (
    <>
      <View ref={anchor}>
        <Button type="secondary" text="Explain" onPress={() => setOpen(true)} />
      </View>
      <Tooltip isOpen={isOpen} anchor={anchor} onClose={() => setOpen(false)} width={240} height={64}>
        <Text style={{ padding: 12 }}>This stop can be used with a wheelchair.</Text>
      </Tooltip>
    </>
  );
};

const long = 'This stop is not served until the works in Station Road are done. '.repeat(30);

export const dialogs: Example[] = [
  {
    name: 'Alert',
    states: {
      'two buttons': (
        <Opener
          of={(visible, close) => (
            <Alert
              visible={visible}
              title="Delete this ticket?"
              description="You can no longer travel with it."
              cancelButtonText="Cancel"
              cancelButtonOnPress={close}
              actionButtonText="Delete"
              actionButtonOnPress={close}
            />
          )}
        />
      ),
      'three buttons, a picture, Markdown': (
        <Opener
          of={(visible, close) => (
            <Alert
              visible={visible}
              title="Your stop has moved"
              useMarkdownDescription
              description="From Monday the tram stops in **Station Road**."
              imageSource={<Picture name="welcome" style={{ height: '100%' }} />}
              secondaryButtonText="Later"
              secondaryButtonOnPress={close}
              cancelButtonText="Cancel"
              cancelButtonOnPress={close}
              actionButtonText="Show"
              actionButtonOnPress={close}
            />
          )}
        />
      ),
      'a long text, loading': (
        <Opener
          of={(visible, close) => (
            <Alert
              visible={visible}
              title="What has changed here and what it means for your journey"
              description={long}
              cancelButtonText="Cancel"
              cancelButtonOnPress={close}
              actionButtonText="Accept"
              loading
            />
          )}
        />
      ),
      'one after the other': <TwoAtOnce />,
      'without buttons': (
        <Opener
          of={(visible, close) => (
            <Alert
              visible={visible}
              title="No location"
              description={long.slice(0, 66)}
              cancelButtonOnPress={close}
            />
          )}
        />
      ),
    },
  },
  {
    name: 'Dialog',
    states: {
      'a header behind the close button': (
        <Opener
          of={(visible, close) => (
            <Dialog allowHeaderBehindClose backdropClose visible={visible} onDialogClose={close}>
              <Dialog.Header style={{ overflow: 'hidden' }}>
                <Picture name="welcome" style={{ height: 180, backgroundColor: '#ffd800' }} />
              </Dialog.Header>
              <Dialog.Content style={{ padding: 16, gap: 8 }}>
                <Subtitle bold>Welcome</Subtitle>
                <Text>Everything in one place.</Text>
              </Dialog.Content>
              <Dialog.Footer style={{ padding: 16, paddingTop: 0 }}>
                <Button text="Start" onPress={close} />
              </Dialog.Footer>
            </Dialog>
          )}
        />
      ),
    },
  },
  { name: 'Tooltip', states: { usual: <Pointer /> } },
];
