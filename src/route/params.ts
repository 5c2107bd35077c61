import type { Location, RouteResult, RouteResultStep } from '@/backend/graphqlOperations';
import type { Screens } from '@/navigation/routeNames';
import type { RouteInput, RouteplannerInputType, RouteplannerLocationItemData } from './types';

declare module '@/navigation/params' {
  interface KnownParams {
    /** Cards of favorite places and routes lead to the planner with what they stand for. */
    [Screens.ROUTEPLANNER]:
      { idOfFavLocation?: string; idOfFavRoute?: string; favLocation?: Location } | undefined;
    [Screens.ROUTEPLANNER_AUTO_SUGGEST]: {
      currentInputType: RouteplannerInputType;
      /** Called once the screen has closed. */
      onSuggestionSelected: (place: RouteplannerLocationItemData) => void;
    };
    [Screens.ROUTE]: {
      route: RouteResult;
      routeInput: RouteInput;
      /** Whether it leaves on another day than was searched for. */
      showDay?: boolean;
      /** The moment that was searched for. */
      timestamp?: Date;
      isDepartureFavorite?: boolean;
      isArrivalFavorite?: boolean;
    };
    [Screens.ROUTE_STEP]: { step: RouteResultStep };
  }
}
