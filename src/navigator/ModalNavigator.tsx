import { Screens } from '@/navigation/routeNames';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { detailScreens, widgetSettingsScreens } from './details';
import { Stack } from './Stack';

/** Each is the first screen of a sheet: its cross closes the whole sheet. */
const firstScreens = [
  Screens.LINE_MODAL,
  Screens.LINES_MODAL,
  Screens.STOP_MODAL,
  Screens.RIDE_MODAL,
  Screens.DETOUR_V2_MODAL,
  Screens.FAQ_ANSWER_MODAL,
  Screens.SCAN_VEHICLES,
  ...widgetSettingsScreens,
];
const names = [...firstScreens, ...detailScreens];
const options = Object.fromEntries(
  firstScreens.map(name => [name, { headerLeft: () => <CloseModalButton /> }]),
);

/** The stack inside a sheet that lies over the tabs. The route that opens it names the first screen. */
export const ModalNavigator = () => <Stack names={names} options={options} />;
