import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { renderInTheme } from './testing/inTheme';

const show = (props: ButtonProps) => {
  const onPress = jest.fn();
  renderInTheme(<Button {...props} onPress={onPress} />);
  const button = screen.getByRole('button');
  fireEvent.press(button);
  return {
    isPressed: onPress.mock.calls.length > 0,
    opacity: StyleSheet.flatten(button.props.style).opacity,
  };
};

test.each<[string, ButtonProps, string[], object]>([
  [
    'its text before its children',
    { text: 'Buy', children: 'Other' },
    ['Buy'],
    { isPressed: true, opacity: 1 },
  ],
  ['a disabled button', { text: 'Buy', disabled: true }, ['Buy'], { isPressed: false, opacity: 0.5 }],
  [
    'loading before success, in full colour',
    { text: 'Buy', loading: true, loadingText: 'Paying', success: true, successText: 'Paid' },
    ['Paying'],
    { isPressed: false, opacity: 1 },
  ],
  ['success', { text: 'Buy', success: true, successText: 'Paid' }, ['Paid'], { isPressed: true, opacity: 1 }],
  [
    'elements in place of everything',
    { text: 'Buy', children: <Text>Own</Text>, icon: <Text>icon</Text> },
    ['Own'],
    { isPressed: true, opacity: 1 },
  ],
])('%s', (_, props, shown, state) => {
  expect(show(props)).toEqual(state);
  const words = ['Buy', 'Other', 'Paying', 'Paid', 'Own', 'icon'].filter(word => screen.queryByText(word));
  expect(words).toEqual(shown);
});
