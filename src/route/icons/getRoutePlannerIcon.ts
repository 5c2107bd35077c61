import type { SuggestionType } from '@/backend/graphqlOperations';
import { createIcon, type Drawing, type Icon } from '@/shared/icons';
import {
  mdiBriefcase,
  mdiBusStop,
  mdiCrosshairsGps,
  mdiHome,
  mdiMapMarker,
  mdiSchool,
  mdiStore,
  mdiTrain,
} from '@/shared/moreGlyphs';
import { colors, dark, light } from '@/shared/theme';

interface Sign {
  path: string;
  color: string;
}

/** A border between the small icon at the lower right and the icon of the place. */
const RIM = 'M18 11.5A6.5 6.5 0 1 1 18 24.5A6.5 6.5 0 1 1 18 11.5Z';
const DISC = 'M18 13A5 5 0 1 1 18 23A5 5 0 1 1 18 13Z';
const heart: Sign = {
  path: 'M18 21.4C15.8 19.6 14.7 18.6 14.7 17.2A1.75 1.75 0 0 1 18 16.4A1.75 1.75 0 0 1 21.3 17.2C21.3 18.6 20.2 19.6 18 21.4Z',
  color: colors.red,
};
const clock: Sign = {
  path: 'M17.4 14.8H18.7V17.6L20.7 18.8L20.1 19.9L17.4 18.3Z',
  color: colors.grey,
};

const place = (path: string, sign?: Sign) => {
  const draw = (ink: string, rim: string): Drawing => [
    { path, color: ink },
    ...(sign
      ? [
          { path: RIM, color: rim },
          { path: DISC, color: sign.color },
          { path: sign.path, color: colors.white },
        ]
      : []),
  ];
  return createIcon(
    draw(colors.darkBlue, light.card.background),
    draw(colors.neutral250, dark.card.background),
  );
};

interface Family {
  plain: Icon;
  favorite: Icon;
  recent?: Icon;
}

const family = (path: string): Required<Family> => ({
  plain: place(path),
  favorite: place(path, heart),
  recent: place(path, clock),
});

/** Home and work have no mark for recent places. */
const known = (path: string): Family => ({ ...family(path), recent: undefined });

const anyPlace = family(mdiMapMarker);
const families: Partial<Record<SuggestionType, Family>> = {
  HALTE: family(mdiBusStop),
  STATION: family(mdiTrain),
  SCHOOL: family(mdiSchool),
  RAVELOSTORE: family(mdiStore),
  HOME: known(mdiHome),
  WERK: known(mdiBriefcase),
};

const currentLocation = createIcon([{ path: mdiCrosshairsGps, color: colors.interaction300 }]);

export interface PlaceLook {
  type?: SuggestionType | null;
  isCurrentLocation?: boolean;
  isFavorite?: boolean;
  isRecent?: boolean;
}

/** The icon for a type of place, with a mark for favorites and recent places. */
export const getRoutePlannerIcon = ({ type, isCurrentLocation, isFavorite, isRecent }: PlaceLook): Icon => {
  if (isCurrentLocation) return currentLocation;
  const { plain, favorite, recent = plain } = (type && families[type]) || anyPlace;
  if (isFavorite) return favorite;
  return isRecent ? recent : plain;
};
