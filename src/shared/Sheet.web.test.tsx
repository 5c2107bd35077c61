import { act, createRef } from 'react';
import { createRoot } from 'react-dom/client';
import { ThemeProvider } from 'styled-components/native';
import { Sheet, type SheetCommands } from './Sheet';
import { light } from './theme';

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, {
    IS_REACT_ACT_ENVIRONMENT: true,
    ResizeObserver: jest.fn((tell: () => void) => ({
      observe: tell,
      unobserve: jest.fn(),
      disconnect: jest.fn(),
    })),
  });
  jest.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(800);
});

test('reports where it rests, moves by command and by key, and tells when it is closed', () => {
  const onChange = jest.fn();
  const onClose = jest.fn();
  const sheet = createRef<SheetCommands>();
  const page = document.body.appendChild(document.createElement('div'));
  const render = (lowest: number) => (
    <ThemeProvider theme={light}>
      <Sheet
        ref={sheet}
        index={1}
        snapPoints={[lowest, '70%', '98%']}
        onChange={onChange}
        onClose={onClose}
      />
    </ThemeProvider>
  );
  const root = createRoot(page);
  const pass = (action: () => void) => {
    act(action);
    act(() => jest.runAllTimers());
  };
  pass(() => root.render(render(100)));
  pass(() => root.render(render(140)));
  expect(onChange.mock.calls).toEqual([[1]]);

  pass(() => sheet.current?.snapToIndex(2));
  const control = page.querySelector('[role=slider]');
  expect(control?.getAttribute('aria-valuenow')).toBe('3');
  pass(() => control?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Home', bubbles: true })));
  expect(onClose).not.toHaveBeenCalled();
  pass(() => sheet.current?.close());
  expect(onChange.mock.calls).toEqual([[1], [2], [0], [-1]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});
