import type { Stop } from '@/backend/graphqlOperations';
import { useIsMarkedFavorite } from '@/profile/favoriteIds';
import {
  AddedStop,
  ChangedStop,
  DefaultStop,
  FavoriteStop,
  NotServedStop,
  RemovedStop,
  type IconProps,
} from '@/shared/icons';
import { memoised } from '@/shared/memoised';
import { stopStateOf } from './stopState';

interface Props extends IconProps {
  stop: Stop;
  showFavorite?: boolean;
  /** Adds an icon if the stop is new, changed or removed. */
  showState?: boolean;
}

const icons = {
  favorite: FavoriteStop,
  notServed: NotServedStop,
  added: AddedStop,
  removed: RemovedStop,
  changed: ChangedStop,
  usual: DefaultStop,
};

export const StopIcon = memoised(({ stop, showFavorite = true, showState = true, ...props }: Props) => {
  const isFavorite = useIsMarkedFavorite('stops', stop.id) && showFavorite;
  const Icon = icons[stopStateOf(stop, { isFavorite, showState })];
  return <Icon {...props} />;
});
