import { Platform } from 'react-native';
import { PERMISSIONS, requestMultiple } from 'react-native-permissions';
import type * as permissions from './permissions';

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PERMISSIONS.ANDROID;

test.each`
  fine         | coarse       | answer
  ${'granted'} | ${'granted'} | ${'granted'}
  ${'denied'}  | ${'granted'} | ${'denied'}
`(
  'asks Android for both positions, or no question comes, and needs the exact one: $answer',
  async ({ fine, coarse, answer }) => {
    Platform.OS = 'android';
    jest
      .mocked(requestMultiple)
      .mockResolvedValue({ [ACCESS_FINE_LOCATION]: fine, [ACCESS_COARSE_LOCATION]: coarse } as never);
    const { requestPermission } = require('./permissions') as typeof permissions;
    expect(await requestPermission('location')).toBe(answer);
    expect(requestMultiple).toHaveBeenLastCalledWith([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  },
);
