import { act, fireEvent, screen } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';
import { ModalManagerProvider } from '@/shared/ModalManager';
import { renderInTheme } from '@/shared/testing/inTheme';
import { en } from '@/utils/texts/en';
import { setTexts } from '@/utils/translate';
import { ProfileActionSheet } from './ProfileActionSheet';

const mockLogout = jest.fn();
jest.mock('@/account/accountApi', () => ({ logout: (...given: unknown[]) => mockLogout(...given) }));
jest.mock('@/backend/graphqlOperations', () => ({ useDeleteProfileMutation: () => [jest.fn()] }));

test('a sign-out that fails says so, and can be tried again', async () => {
  setTexts('en', en);
  mockLogout.mockRejectedValueOnce(new Error('no storage')).mockResolvedValueOnce(undefined);
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation(({ options }, answer) => answer(options.indexOf('Logout')));
  renderInTheme(
    <ModalManagerProvider>
      <ProfileActionSheet show onClose={jest.fn()} />
    </ModalManagerProvider>,
  );
  const again = await screen.findByText('Try Again');
  await act(async () => void fireEvent.press(again));
  expect(mockLogout.mock.calls).toEqual([['USER_TRIGGERED'], ['USER_TRIGGERED']]);
});
