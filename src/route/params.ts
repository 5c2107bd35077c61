import type { Location } from '@/backend/graphqlOperations';
import type { Screens } from '@/navigation/routeNames';
import type { RouteplannerInputType, RouteplannerLocationItemData } from './types';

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
  }
}
