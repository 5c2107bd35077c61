import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Screens, Stacks } from '../routeNames';

/**
 * The path of each screen. `:name` passes a segment to the screen as a parameter; `?` makes it optional. Only these
 * parameters are ever part of an address.
 */
export const paths = {
  [Screens.STOP_MODAL]: 'stop/:halteNummer/:timestamp?',
  [Screens.LINE_MODAL]: 'line/:entityNumber/:directionCode/:number/:timestamp?',
  [Screens.RIDE_MODAL]: 'ride/:lineId/:rideId/:stopId?/:timestamp?',
  [Screens.DETOUR_V2_MODAL]: 'detour/:mode/:modeParamId/:networkEventId/:combinedDetourId/:timestamp?',
  [Screens.FAQ_ANSWER_MODAL]: 'faq/:mode/:id',
  [Screens.ONBOARDING]: 'main/:url',
  [Screens.FAVORITES]: 'favorites/:type?/:action?',
  [Screens.ROUTEPLANNER]: 'routeplanner',
  [Screens.LOGIN]: 'login/:mode',
  [Screens.PROFILE]: 'profile',
  [Screens.PERMISSIONS]: 'permissions/:action',
  [Screens.INBOX]: 'inbox/:msgId?',
  [Screens.MY_PRODUCTS]: 'products/:tab?/:args?',
  [Screens.BUY_PRODUCTS]: 'products/buy/:sku',
} as const;

const at = <Name extends keyof typeof paths>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, paths[name]]));

// Puts the stack's first screen below the linked one, so that going back stays in the app.
const table = {
  initialRouteName: Screens.MAIN,
  screens: {
    [Stacks.STOP_MODAL]: { screens: at(Screens.STOP_MODAL) },
    [Stacks.LINE_MODAL]: { screens: at(Screens.LINE_MODAL) },
    [Stacks.RIDE_MODAL]: { screens: at(Screens.RIDE_MODAL) },
    [Stacks.DETOUR_V2_MODAL]: { screens: at(Screens.DETOUR_V2_MODAL) },
    [Stacks.FAQ_ANSWER_MODAL]: { screens: at(Screens.FAQ_ANSWER_MODAL) },
    ...at(Screens.ONBOARDING),
    [Screens.MAIN]: {
      screens: {
        [Stacks.HOME]: { screens: at(Screens.FAVORITES) },
        [Stacks.ROUTEPLANNER]: { screens: at(Screens.ROUTEPLANNER) },
        [Stacks.MORE]: {
          initialRouteName: Screens.MORE_SCREEN,
          screens: at(Screens.LOGIN, Screens.PROFILE, Screens.PERMISSIONS, Screens.INBOX),
        },
        [Stacks.PRODUCTS]: {
          initialRouteName: Screens.MY_PRODUCTS,
          screens: at(Screens.MY_PRODUCTS, Screens.BUY_PRODUCTS),
        },
      },
    },
  },
};

/** The library's type needs the parameters of all screens, which aren't known on this floor. */
export const linkingConfig = table as unknown as NonNullable<LinkingOptions<ParamListBase>['config']>;
