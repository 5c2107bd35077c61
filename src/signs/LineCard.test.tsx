import { fireEvent, screen } from '@testing-library/react-native';
import type { Line } from '@/backend/graphqlOperations';
import { renderInTheme } from '@/shared/testing/inTheme';
import { LineCard } from './LineCard';
import { UNKNOWN_LINE_OBJECT } from './sampleLines';

jest.mock('@/profile/favoriteIds', () => ({ useIsMarkedFavorite: () => false }));

const badge = { accessibilityLabel: { nl: 'Nieuw', en: 'New' }, label: { nl: 'Nieuw', en: 'New' } };
const line = {
  ...UNKNOWN_LINE_OBJECT,
  entityNumber: 3,
  number: 12,
  directionCode: '1',
  numberPublic: '12',
  description: 'Station - Harbour',
};

test('opens its line, and tells of the badges that are meant for lists', () => {
  const open = jest.fn();
  const badged: Line = {
    ...line,
    badges: [badge, { ...badge, label: { en: 'Elsewhere' }, views: ['FAVORITES'] }],
  };
  renderInTheme(<LineCard line={badged} onPress={open} />);
  expect(screen.queryByText('Elsewhere')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Line 12 Station - Harbour New' }));
  expect(open).toHaveBeenCalledWith(badged);
});

test('can be removed without being opened', () => {
  const [open, remove] = [jest.fn(), jest.fn()];
  renderInTheme(<LineCard line={line} visibility="remove-recent" onPress={open} onRemove={remove} />);
  fireEvent.press(screen.getByRole('button', { name: 'Clear 12 Station - Harbour' }));
  expect([open, remove].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
