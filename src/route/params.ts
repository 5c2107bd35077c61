import type { Location, RouteResult, RouteResultStep } from '@/backend/graphqlOperations';
import type { Screens } from '@/navigation/routeNames';
import type { RouteInput, RouteplannerInputType, RouteplannerLocationItemData } from './types';

declare module '@/navigation/params' {
  interface KnownParams {
    /** Set by the cards of favorite places and routes. */
    [Screens.ROUTEPLANNER]:
      { idOfFavLocation?: string; idOfFavRoute?: string; favLocation?: Location } | undefined;
    [Screens.ROUTEPLANNER_AUTO_SUGGEST]: {
      currentInputType: RouteplannerInputType;
      /** Called after the screen has closed. */
      onSuggestionSelected: (place: RouteplannerLocationItemData) => void;
    };
    [Screens.ROUTE]: {
      route: RouteResult;
      routeInput: RouteInput;
      /** The route leaves on another day than searched for. */
      showDay?: boolean;
      /** When the route was received, in milliseconds since 1970. */
      retrievedAt?: number;
      isDepartureFavorite?: boolean;
      isArrivalFavorite?: boolean;
    };
    [Screens.ROUTE_STEP]: { step: RouteResultStep };
  }
}
