import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Alert } from './Alert';
import { renderInTheme } from './testing/inTheme';
import { closeOverlays } from './closeOverlays';

const Question = ({ title, mustBeAnswered = false }: { title: string; mustBeAnswered?: boolean }) => {
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  return (
    <Alert
      forceVisible
      visible={isOpen}
      forceAccept={mustBeAnswered}
      title={title}
      cancelButtonOnPress={mustBeAnswered ? undefined : close}
      actionButtonText={`Answer ${title}`}
      actionButtonOnPress={close}
    />
  );
};

test('what leads to a screen closes the dialogs above it, and waits for those that must be answered', () => {
  const goOn = jest.fn();
  renderInTheme(
    <>
      <Question title="Help" />
      <Question mustBeAnswered title="Restart" />
    </>,
  );
  act(() => closeOverlays(goOn));
  expect(screen.queryByText('Help')).toBeNull();
  expect(goOn).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Answer Restart'));
  expect(screen.queryByText('Restart')).toBeNull();
  expect(goOn).toHaveBeenCalledTimes(1);
  act(() => closeOverlays(goOn));
  expect(goOn).toHaveBeenCalledTimes(2);
});
