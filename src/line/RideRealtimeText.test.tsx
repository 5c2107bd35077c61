import { screen } from '@testing-library/react-native';
import type { RealtimeStatus, RidePassage } from '@/backend/graphqlOperations';
import { renderInTheme } from '@/shared/testing/inTheme';
import { RideRealtimeText } from './RideRealtimeText';

const at = (time: string) => ({ departure: `2027-01-05T08:${time}+01:00` });

test.each<[string | undefined, string | undefined, ...RealtimeStatus[]]>([
  ['+ 3', '12:40', 'REALTIME', 'LATE'],
  ['-2', '08:10', 'REALTIME', 'EARLY'],
  ['on time', '10:20', 'REALTIME'],
  [undefined, '12:40', 'REALTIME', 'LATE', 'NOT_SERVED'],
  [undefined, '12:40', 'NOREALTIME'],
  [undefined, undefined],
])('says %s for a departure of 08:10 expected at 08:%s', (text, expected, ...realtimeStatuses) => {
  const departure = { planned: at('10:00'), realtime: expected && at(expected), realtimeStatuses };
  renderInTheme(<RideRealtimeText departure={departure as RidePassage} />);
  expect(screen.queryByText(/./)?.props.children).toBe(text);
});
