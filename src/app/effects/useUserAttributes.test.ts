import { renderHook } from '@testing-library/react-native';
import { getReporter } from '@/telemetry/bugReporter';
import { useUserAttributes } from './useUserAttributes';

test('a report holds nothing of a user who has signed out', () => {
  const { rerender } = renderHook((given: Record<string, string>) => useUserAttributes(given), {
    initialProps: { 'Profile Email': 'ann@example.org', 'Given Name': 'Ann' },
  });
  expect(getReporter().attributes).toEqual({ 'Profile Email': 'ann@example.org', 'Given Name': 'Ann' });
  rerender({});
  expect(getReporter().attributes).toEqual({});
});
