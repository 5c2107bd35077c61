import { beside, curve, trace, type Point } from '../geometry';
import type { Random } from '../random';
import type { LocalName } from '../types';
import type { Way, WayKind } from './plane';

/** The basis of the city: main roads, water, railway and parks. */
export interface Plan {
  ways: Way[];
  water: { name: LocalName; path: Point[]; width: number }[];
  greens: { name: LocalName; ring: Point[]; kind: 'park' | 'wood' }[];
  ponds: Point[][];
  rail: Point[];
}

const ROUND = Math.PI * 2;

export const drawCity = (random: Random): Plan => {
  const jitter = (size: number) => (random() - 0.5) * 2 * size;
  const way = (kind: WayKind, nl: string, fr: string, path: Point[]): Way => ({
    kind,
    name: { nl, fr },
    path,
  });
  const loop = (radii: number[], wobble: number, step: number) =>
    curve(
      radii.map((radius, i) => {
        const turn = (i / radii.length) * ROUND;
        const reach = radius + jitter(wobble);
        return [Math.cos(turn) * reach, Math.sin(turn) * reach] as const;
      }),
      step,
      true,
    );
  /** A slightly curved road from the centre outwards. */
  const spoke = (degrees: number, from: number, to: number, sway = 0.07): Point[] => {
    const turn = (degrees / 360) * ROUND;
    const stations = [from, 1150, 1900, 2700, 3500, to].filter(reach => reach >= from);
    return curve(
      stations.map((reach, i) => {
        const here = turn + (i === 0 ? 0 : jitter(sway));
        return [Math.cos(here) * reach, Math.sin(here) * reach] as const;
      }),
      70,
    );
  };

  const river = curve(
    trace(
      '-3300 -4700, -2500 -3300, -1350 -2250, -820 -1150, -760 -150, -540 760, 180 1600, 1120 2500, 1750 4700',
    ),
    70,
  );
  const canal = curve(trace('-4800 1750, -3300 1500, -2050 930, -560 690'), 90);
  const rail = curve(
    trace('250 -4900, 500 -3300, 1010 -1900, 1450 -700, 1500 350, 1270 1500, 1650 2900, 2900 4700'),
    70,
  );

  const kingsPark = curve(trace('430 -640, 640 -800, 810 -740, 850 -600, 760 -470, 560 -440'), 45, true);
  const hillPark = curve(
    trace('-2050 -700, -1500 -760, -1290 -420, -1420 30, -1850 120, -2150 -230'),
    50,
    true,
  );
  const wood = curve(
    trace('1900 -3150, 2800 -3350, 3500 -2500, 3350 -1650, 2500 -1500, 1950 -2150'),
    80,
    true,
  );
  const northPark = curve(trace('-850 2930, -250 3030, -150 3480, -600 3830, -1200 3580'), 60, true);

  return {
    ways: [
      way(
        'limit',
        '',
        '',
        loop([4150, 4350, 4050, 4300, 4200, 3950, 4300, 4100, 4350, 4000, 4250, 4100], 150, 110),
      ),
      way('main', 'Oude Vest', 'Vieux Rempart', loop([470, 430, 480, 440, 500, 450, 430, 470], 25, 40)),
      way(
        'boulevard',
        'Zuiderlaan',
        'Boulevard du Midi',
        loop([1170, 1290, 1190, 1120, 1240, 1140, 1110, 1260, 1210, 1100], 40, 60),
      ),
      way(
        'boulevard',
        'Grote Ring',
        'Grand Ring',
        loop([2650, 2850, 2700, 2600, 2800, 2680, 2600, 2760, 2880, 2700, 2600, 2780], 70, 80),
      ),
      way('main', 'Hoogstraat', 'Rue Haute', curve(trace('500 60, 260 22, 0 0, -260 -30, -520 -10'), 40)),
      way(
        'main',
        'Lange Kerkstraat',
        "Longue rue de l'Église",
        curve(trace('30 520, -12 260, 0 0, 22 -240, -40 -520'), 40),
      ),
      way('street', 'Stadsplein', 'Place de la Ville', trace('-12 88, 112 92, 118 -10')),
      way('main', 'Lindebaan', 'Chaussée des Tilleuls', spoke(7, 400, 4700)),
      way('main', 'Molensteenweg', 'Chaussée du Moulin', spoke(48, 400, 4700)),
      way('main', 'Noordersteenweg', 'Chaussée du Nord', spoke(87, 400, 4700)),
      way('main', 'Abdijlaan', "Avenue de l'Abbaye", spoke(127, 400, 4700)),
      way('main', 'Havenlaan', 'Avenue du Port', spoke(181, 400, 4700)),
      way('main', 'Leeuwerikbaan', 'Chaussée des Alouettes', spoke(216, 400, 4700)),
      way('main', 'Brouwerijlaan', 'Avenue de la Brasserie', spoke(258, 400, 4700)),
      way('main', 'Koningslaan', 'Avenue Royale', spoke(296, 400, 4700)),
      way('main', 'Bosvoordebaan', 'Chaussée du Gué', spoke(331, 400, 4700)),
      way('quay', 'Veldekaai', 'Quai de la Velde', beside(river, 34)),
      way('quay', 'Schipperskaai', 'Quai des Bateliers', beside(river, -34)),
      way('quay', 'Kolenkaai', 'Quai au Charbon', beside(canal, 30)),
      way('quay', 'Graankaai', 'Quai aux Grains', beside(canal, -30)),
      way('rail', '', '', rail),
      way('path', 'Parkdreef', 'Drève du Parc', kingsPark),
      way('path', 'Heuveldreef', 'Drève de la Colline', hillPark),
      way('path', 'Bosdreef', 'Drève du Bois', wood),
      way('path', 'Vijverdreef', "Drève de l'Étang", northPark),
    ],
    water: [
      { name: { nl: 'Velde', fr: 'Velde' }, path: river, width: 46 },
      { name: { nl: 'Kolenvaart', fr: 'Canal au Charbon' }, path: canal, width: 38 },
    ],
    greens: [
      { name: { nl: 'Koninginnepark', fr: 'Parc de la Reine' }, ring: kingsPark, kind: 'park' },
      { name: { nl: 'Heuvelpark', fr: 'Parc de la Colline' }, ring: hillPark, kind: 'park' },
      { name: { nl: 'Hertenbos', fr: 'Bois aux Cerfs' }, ring: wood, kind: 'wood' },
      { name: { nl: 'Vijverpark', fr: 'Parc des Étangs' }, ring: northPark, kind: 'park' },
    ],
    ponds: [
      curve(trace('600 -620, 680 -680, 760 -640, 740 -550, 670 -560, 630 -580'), 18, true),
      curve(trace('-760 3230, -520 3160, -380 3360, -560 3590, -700 3450'), 25, true),
    ],
    rail,
  };
};
