import type { Line } from '@/backend/graphqlOperations';
import { KELBO_ADDRESS } from '@/config/buildConfig';
import type { Navigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { openInAppBrowser } from '@/shared/openInAppBrowser';

/** A line of the former on-demand bus, which has no timetable. */
export const isKelboLine = ({ lineType, description }: Line) =>
  lineType === 'KELBOLIJN' || !!description?.includes('Kelbo');

/** Always opens a new screen, so that the traveller can go back through the lines they have seen. */
export const goToLineScreen = (line: Line, navigate: Navigate) => {
  if (isKelboLine(line)) {
    void openInAppBrowser(KELBO_ADDRESS);
    return;
  }
  const { entityNumber, number, directionCode, isFlex } = line;
  navigate({
    name: Screens.LINE,
    params: {
      entityNumber: entityNumber ?? 0,
      number: String(number ?? ''),
      directionCode: directionCode ?? '',
      isFlex,
    },
  });
};
