import { fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { renderInTheme } from '@/shared/testing/inTheme';
import { RTPicker } from './RTPicker';

test('saves nothing before a choice, and the choice only on a press', () => {
  const onSelect = jest.fn();
  renderInTheme(
    <Provider store={store}>
      <RTPicker onSelect={onSelect} />
    </Provider>,
  );
  const save = screen.getByRole('button', { name: 'Save preference' });
  fireEvent.press(save);
  expect(onSelect).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Select timestamp view' }));
  expect(store.getState().preferences.showDeparturesInMinutes).toBeUndefined();
  fireEvent.press(save);
  expect(store.getState().preferences.showDeparturesInMinutes).toBe(false);
  expect(onSelect).toHaveBeenCalledTimes(1);
});
