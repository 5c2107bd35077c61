import type { FavoriteRouteFragmentFragment, Location } from '@/backend/graphqlOperations';
import type { Example } from '@/shared/Gallery';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { FavoriteLineEmpty, FavoriteStopEmpty } from './emptyFavorites';
import { FavoriteLineGroupCard } from './FavoriteLineGroupCard';
import { FavoriteLocationCard } from './FavoriteLocationCard';
import { FavoriteRouteCard } from './FavoriteRouteCard';
import { FavoritesErrorState } from '@/shared/FavoritesErrorState';
import { NotSignedInStops } from './notSignedIn';
import { FavoriteLineSkeleton, FavoriteLocationSkeleton, FavoriteRouteSkeleton } from './skeletons';

const line = (id: string, description: string) => ({
  ...UNKNOWN_LINE_OBJECT,
  id,
  numberPublic: '12',
  description,
  lineGroupId: '1012',
});
const lineGroup = { id: '1012', lines: [line('1', 'Station - Market'), line('2', 'Market - Station')] };
const work: Location = { id: 'w', name: 'Stationsplein 1, Waterstad', alias: 'Work', type: 'WERK' };
const route: FavoriteRouteFragmentFragment = {
  id: 'r',
  departure: { name: '', coordinate: { lt: -1, ln: -1 } },
  arrival: { name: 'Grote Markt 27, 9999 Waterstad aan de Oude Vaart', coordinate: { lt: 51, ln: 4 } },
  transports: ['BUS', 'TRAM', 'BIKE'],
};

export const favoriteExamples: Example[] = [
  {
    name: 'FavoriteLineGroupCard',
    states: {
      usual: <FavoriteLineGroupCard lineGroup={lineGroup} />,
      'being moved': <FavoriteLineGroupCard isEditing lineGroup={lineGroup} />,
      'without lines': <FavoriteLineGroupCard lineGroup={{ id: '1099', lines: [] }} />,
      loading: <FavoriteLineSkeleton />,
    },
  },
  {
    name: 'FavoriteLocationCard',
    states: {
      'on the home screen': <FavoriteLocationCard location={work} />,
      'in the planner': <FavoriteLocationCard showPencil showFavoriteState location={work} />,
      'being moved': <FavoriteLocationCard isEditing location={work} />,
      loading: <FavoriteLocationSkeleton />,
    },
  },
  {
    name: 'FavoriteRouteCard',
    states: {
      'on the home screen': <FavoriteRouteCard route={route} />,
      'in a list': <FavoriteRouteCard showPencil route={route} />,
      'being moved': <FavoriteRouteCard isEditing route={route} />,
      loading: <FavoriteRouteSkeleton />,
    },
  },
  {
    name: 'No favorites',
    states: {
      'no stops': <FavoriteStopEmpty />,
      'no lines': <FavoriteLineEmpty />,
      'signed out': <NotSignedInStops inWidget />,
      failed: <FavoritesErrorState text="They could not be fetched" onPress={() => {}} />,
    },
  },
];
