import { screen } from '@testing-library/react-native';
import { renderInTheme } from '@/shared/testing/inTheme';
import { PermissionBlock } from './PermissionBlock';

test.each([
  [{ isGranted: false, wasAsked: false }, ['Allow notifications']],
  [{ isGranted: false, wasAsked: true }, ['Open settings']],
  [{ isGranted: true, wasAsked: true }, []],
])('with %j the traveller can press %j', (state, buttons) => {
  renderInTheme(<PermissionBlock name="notification" {...state} request={async () => true} />);
  expect(screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual(buttons);
});
