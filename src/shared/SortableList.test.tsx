import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SortableList, type Moves } from './SortableList';
import { renderInTheme } from './testing/inTheme';

jest.mock('./haptics', () => ({ hapticStartDrag: jest.fn() }));

test.each<[keyof Moves, string, string | undefined]>([
  ['onIncrement', 'b', 'bac'],
  ['onDecrement', 'b', 'acb'],
  ['onRemove', 'b', 'ac'],
  ['onIncrement', 'a', undefined],
  ['onDecrement', 'c', undefined],
])('%s of %s gives %s', (action, id, expected) => {
  const onChange = jest.fn();
  renderInTheme(
    <SortableList
      items={['a', 'b', 'c'].map(name => ({ id: name }))}
      onChange={onChange}
      renderItem={(item, moves) => <Text onPress={moves[action]}>{item.id}</Text>}
    />,
  );
  fireEvent.press(screen.getByText(id));
  const order = onChange.mock.lastCall?.[0].map((item: { id: string }) => item.id).join('');
  expect(order).toBe(expected);
});
