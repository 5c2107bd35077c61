import { fireEvent, screen } from '@testing-library/react-native';
import { logEvent } from '@/telemetry/analytics';
import { Alert } from './Alert';
import { Dialog } from './Dialog';
import { ModalManagerProvider } from './ModalManager';
import { Text } from './Text';
import { renderInTheme } from './testing/inTheme';

jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));

test('closes by its cross and by the back button like by its cancel button, and answers once', () => {
  globalThis.countsEveryPress = false;
  const cancel = jest.fn();
  const accept = jest.fn();
  renderInTheme(
    <Alert
      forceVisible
      visible
      title="Delete this ticket?"
      cancelButtonText="Cancel"
      cancelButtonOnPress={cancel}
      actionButtonText="Delete"
      actionButtonOnPress={accept}
    />,
  );
  expect(screen.getAllByRole('button').map(button => button.props.accessibilityLabel)).toEqual([
    'Cancel',
    'Delete',
    'Close',
  ]);
  fireEvent.press(screen.getByLabelText('Delete'));
  fireEvent.press(screen.getByLabelText('Delete'));
  expect(accept).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Cancel'));
  fireEvent.press(screen.getByLabelText('Close'));
  fireEvent(screen.getByText('Delete this ticket?'), 'requestClose');
  expect(cancel).toHaveBeenCalledTimes(3);
});

test('a dialog that waits draws and logs nothing', () => {
  const dialog = (name: string) => (
    <Dialog visible onOpenEvent={`OPEN_${name}`}>
      <Text>stray</Text>
      <Dialog.Content>
        <Text>{name}</Text>
      </Dialog.Content>
    </Dialog>
  );
  renderInTheme(
    <ModalManagerProvider>
      {dialog('FIRST')}
      {dialog('SECOND')}
    </ModalManagerProvider>,
  );
  expect(screen.getByText('FIRST')).toBeTruthy();
  expect(screen.queryByText('SECOND')).toBeNull();
  expect(screen.queryByText('stray')).toBeNull();
  expect(jest.mocked(logEvent).mock.calls).toEqual([['OPEN_FIRST']]);
});
