import type { TransportOperator } from '@/backend/graphqlOperations';
import { createIcon, type Icon } from '@/shared/icons';
import { QUVA, Ravelo, WOV, ZERL } from '@/shared/moreIcons';
import { colors } from '@/shared/theme';
import {
  mdiAnchor,
  mdiBird,
  mdiBug,
  mdiButterfly,
  mdiCircleOutline,
  mdiCompassRose,
  mdiDuck,
  mdiFeather,
  mdiFerry,
  mdiFlower,
  mdiLadybug,
  mdiLeaf,
  mdiNavigation,
  mdiPaw,
  mdiPeanut,
  mdiRabbit,
  mdiSeed,
  mdiSnowflake,
  mdiStar,
  mdiTerrain,
  mdiTrainCar,
  mdiTree,
  mdiWaves,
  mdiWeatherNight,
  mdiWeatherSunsetUp,
  mdiWeatherWindy,
  mdiWindTurbine,
} from './operatorGlyphs';

/** A coloured tile with padding around the sign. */
const TILE = 'M1 -5H23A6 6 0 0 1 29 1V23A6 6 0 0 1 23 29H1A6 6 0 0 1 -5 23V1A6 6 0 0 1 1 -5Z';

const tile = (path: string, color: string) =>
  createIcon(
    [
      { path: TILE, color },
      { path, color: colors.white },
    ],
    undefined,
    { board: '-5 -5 34 34' },
  );

const BUS = '#2E6F40';
const COACH = '#7A3E1D';
const TRAM = '#8A1C4A';
const RAIL = '#1F3C88';
const BIKE = '#00707A';
const SCOOTER = '#6B3FA0';

export const generic = tile(mdiTrainCar, colors.neutral550);

export const logos: Record<TransportOperator, Icon> = {
  RAVELO: Ravelo,
  QUVA,
  ZERL,
  WOV,
  DUIN_BUS: tile(mdiWaves, BUS),
  HEIDE_BUS: tile(mdiFlower, BUS),
  LINDE_BUS: tile(mdiTree, BUS),
  MERGEL_BUS: tile(mdiTerrain, BUS),
  POLDER_BUS: tile(mdiWindTurbine, BUS),
  VEER_BUS: tile(mdiFeather, BUS),
  HAVEN_TRAM: tile(mdiFerry, TRAM),
  RING_TRAM: tile(mdiCircleOutline, TRAM),
  STER_METRO: tile(mdiStar, TRAM),
  GRENS_RAIL: tile(mdiNavigation, RAIL),
  NACHT_RAIL: tile(mdiWeatherNight, RAIL),
  NOORDER_RAIL: tile(mdiSnowflake, RAIL),
  OOSTER_RAIL: tile(mdiWeatherSunsetUp, RAIL),
  ANKER_COACH: tile(mdiAnchor, COACH),
  KOMPAS_COACH: tile(mdiCompassRose, COACH),
  ZWALUW_COACH: tile(mdiWeatherWindy, COACH),
  HAAS_BIKE: tile(mdiRabbit, BIKE),
  MEREL_BIKE: tile(mdiBird, BIKE),
  OTTER_BIKE: tile(mdiPaw, BIKE),
  SPREEUW_BIKE: tile(mdiDuck, BIKE),
  VINK_BIKE: tile(mdiSeed, BIKE),
  EEKHOORN_SCOOTER: tile(mdiPeanut, SCOOTER),
  KREKEL_SCOOTER: tile(mdiBug, SCOOTER),
  LIBEL_SCOOTER: tile(mdiButterfly, SCOOTER),
  MIER_SCOOTER: tile(mdiLadybug, SCOOTER),
  MUS_SCOOTER: tile(mdiLeaf, SCOOTER),
  UNKNOWN: generic,
};
