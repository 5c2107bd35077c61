import { MessageView, type MessageViewProps } from '@ua/react-native-airship';
import { act, screen } from '@testing-library/react-native';
import { renderInTheme } from '@/shared/testing/inTheme';
import { MessageBody } from './MessageBody';

jest.mock('@ua/react-native-airship', () => ({ MessageView: jest.fn(() => null) }));
const mockNotice = jest.fn<null, [{ retry: () => void }]>(() => null);
jest.mock('@/shared/ErrorNotice', () => ({ ErrorNotice: (given: never) => mockNotice(given) }));
const view = () => jest.mocked(MessageView as unknown as (given: MessageViewProps) => null).mock.lastCall![0];

test('a message that cannot be loaded says so, and can be asked for again', async () => {
  const onClose = jest.fn();
  await renderInTheme(<MessageBody id="m" language="en" onClose={onClose} />);
  expect(view().messageId).toBe('m');
  await act(async () => view().onLoadError!({ messageId: 'm', retryable: true, error: 'FAILED' }));
  jest.mocked(MessageView).mockClear();
  await act(async () => mockNotice.mock.lastCall![0].retry());
  await act(async () => view().onLoadFinished!({ messageId: 'm' }));
  expect(screen.queryByLabelText(/loading/i)).toBeNull();
  view().onClose!({ messageId: 'm' });
  expect(onClose).toHaveBeenCalledTimes(1);
});
