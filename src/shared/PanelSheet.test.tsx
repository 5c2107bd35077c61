import { act, render } from '@testing-library/react-native';
import { PanelSheet } from './PanelSheet';
import type { SheetProps } from './Sheet';

const mockSnap = jest.fn();
const mockMounted = jest.fn();
let mockSheet: SheetProps;

jest.mock('./Sheet', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  const Sheet = (props: SheetProps) => {
    mockSheet = props;
    useImperativeHandle(props.ref, () => ({ snapToIndex: mockSnap }));
    useEffect(() => mockMounted(), []);
    return null;
  };
  return { Sheet };
});

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<PanelSheet name="Panel" index={1} snapPoints={[100, '70%', '98%']} />);
});
afterEach(() => jest.useRealTimers());

test('a panel that a phone closes comes back to its middle', async () => {
  mockSheet.onChange?.(2);
  await pass(5000);
  expect(mockSnap).not.toHaveBeenCalled();

  mockSheet.onChange?.(-1);
  await pass(750);
  expect(mockSnap.mock.calls).toEqual([[1]]);
});

test('a panel that cannot be opened is made anew', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockSnap.mockImplementation(() => {
    throw new Error('The sheet is not laid out');
  });
  await pass(7000);
  expect(mockSnap).toHaveBeenCalledTimes(5);
  expect(mockMounted).toHaveBeenCalledTimes(2);
});
