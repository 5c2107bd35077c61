import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { ThemeProvider } from 'styled-components/native';
import { Alert } from './Alert';
import { light } from './theme';

test('asks its caller to close, and a press in it is no press on what it belongs to', () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const pressCard = jest.fn();
  const close = jest.fn();
  const page = document.body.appendChild(document.createElement('div'));
  act(() =>
    createRoot(page).render(
      <ThemeProvider theme={light}>
        <button onClick={pressCard}>
          <Alert
            forceVisible
            visible
            title="Very busy"
            cancelButtonText="Close"
            cancelButtonOnPress={close}
          />
        </button>
      </ThemeProvider>,
    ),
  );
  const dialog = document.querySelector('dialog');
  expect(dialog?.textContent).toContain('Very busy');
  act(() => dialog?.querySelector('button')?.click());
  act(() => void dialog?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true })));
  expect(close).toHaveBeenCalledTimes(2);
  expect(pressCard).not.toHaveBeenCalled();
  expect(dialog?.open).toBe(true);
});
