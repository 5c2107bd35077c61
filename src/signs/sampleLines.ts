import { useCallback } from 'react';
import { useTheme } from 'styled-components/native';
import type { Line } from '@/backend/graphqlOperations';

const unknownLine = (ground: string): Line => ({
  id: 'id',
  date: '',
  description: '',
  destination: '',
  lineGroupId: '',
  number: undefined,
  numberPublic: '?',
  directionCode: '0',
  entityNumber: 0,
  isChanged: false,
  isNew: false,
  isRemoved: false,
  isFlex: false,
  badges: [],
  lineType: 'BUS',
  travelType: 'bus',
  colors: {
    backgroundColor: ground,
    backgroundBorderColor: ground,
    foregroundColor: '#fff',
    foregroundBorderColor: '#ffffff',
  },
});

/** Replace a missing line, in the light and in the dark theme. */
export const UNKNOWN_LINE_OBJECT = unknownLine('#ccc');
export const UNKNOWN_LINE_OBJECT_DARK = unknownLine('#434b51');

/** Returns a function that creates lines in a neutral colour, for badges with other texts than a line's number. */
export const useGenerateSampleLine = () => {
  const { defaultColor } = useTheme().lineBox;
  return useCallback(
    (numberPublic: string): Line => ({
      ...UNKNOWN_LINE_OBJECT,
      numberPublic,
      colors: {
        backgroundColor: '#ffffff',
        backgroundBorderColor: defaultColor,
        foregroundColor: defaultColor,
        foregroundBorderColor: '#ffffff',
      },
    }),
    [defaultColor],
  );
};
