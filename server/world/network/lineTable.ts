import type { LineState, LineType, Operator, TravelType } from '../types';

/** A position: degrees counterclockwise from east and metres from the city's centre, or a village. */
export type Anchor = [degrees: number, reach: number] | string;

export interface LinePlan {
  entity: number;
  number: number;
  shown: string;
  travelType: TravelType;
  lineType: LineType;
  operator?: Operator;
  colour: string;
  /** White, with number and border in the line's colour. */
  isOutlined?: boolean;
  /** Dark text on a light colour. */
  isLight?: boolean;
  through: Anchor[];
  /** In minutes, during the rush hour; 0 for a line without a timetable. */
  every: number;
  /** Skips most stops. */
  isExpress?: boolean;
  isOneWay?: boolean;
  isLoop?: boolean;
  isFlex?: boolean;
  isUntracked?: boolean;
  /** Only on the mornings of school days. */
  isSchoolLine?: boolean;
  state?: LineState;
  replacedBy?: number[];
}

const HUB: Anchor = [0, 0];
const tram = { entity: 3, travelType: 'tram', lineType: 'TRAM' } as const;
const bus = { entity: 3, travelType: 'bus', lineType: 'BUS' } as const;

export const LINE_PLANS: LinePlan[] = [
  { ...tram, number: 1, shown: '1', colour: '#C8102E', through: [[7, 3950], HUB, [181, 3900]], every: 8 },
  { ...tram, number: 4, shown: '4', colour: '#00857C', through: [[87, 3950], HUB, [296, 3900]], every: 8 },
  {
    ...tram,
    number: 9,
    shown: '9',
    colour: '#F2B800',
    isLight: true,
    through: [[48, 2700], HUB, [127, 3950]],
    every: 10,
  },
  { ...bus, number: 12, shown: '12', colour: '#1D4F91', through: [[48, 3950], HUB, [216, 3950]], every: 10 },
  { ...bus, number: 14, shown: '14', colour: '#6A2C91', through: [[127, 2700], HUB, [258, 3950]], every: 12 },
  { ...bus, number: 25, shown: '25', colour: '#C94500', through: [[331, 3950], HUB, [87, 2700]], every: 12 },
  {
    ...bus,
    number: 33,
    shown: '33',
    colour: '#43802A',
    through: [[296, 2700], HUB, [181, 2700]],
    every: 15,
  },
  {
    ...bus,
    number: 38,
    shown: '38',
    colour: '#B5DDE8',
    isLight: true,
    operator: 'WOV',
    state: 'new',
    through: [[7, 2700], HUB, [216, 2700]],
    every: 15,
  },
  {
    ...bus,
    number: 46,
    shown: '46',
    colour: '#8A5A2B',
    state: 'changed',
    through: [[258, 2700], HUB, [331, 2700]],
    every: 15,
  },
  {
    ...bus,
    number: 20,
    shown: '20',
    colour: '#5B6770',
    isLoop: true,
    through: [
      HUB,
      [7, 1200],
      [48, 1200],
      [87, 1200],
      [127, 1200],
      [181, 1200],
      [216, 1200],
      [258, 1200],
      HUB,
    ],
    every: 15,
  },
  {
    ...bus,
    number: 58,
    shown: '58',
    colour: '#007F87',
    isOneWay: true,
    isSchoolLine: true,
    through: [[296, 3950], [331, 2700], [7, 2700], HUB],
    every: 20,
  },
  {
    ...bus,
    entity: 5,
    number: 60,
    shown: 'X60',
    colour: '#C8102E',
    isOutlined: true,
    isExpress: true,
    lineType: 'RAVELO',
    through: [HUB, [296, 3900], 'Rivecourt', 'Pont-à-Brelle'],
    every: 30,
  },
  {
    entity: 7,
    number: 2,
    shown: 'M2',
    travelType: 'metro',
    lineType: 'RAVELO',
    operator: 'QUVA',
    colour: '#B35C00',
    isExpress: true,
    through: [[48, 3950], HUB, [181, 3900]],
    every: 6,
  },
  {
    entity: 8,
    number: 5,
    shown: 'S5',
    travelType: 'train',
    lineType: 'RAVELO',
    operator: 'ZERL',
    colour: '#0F4C81',
    isExpress: true,
    through: [[66, 3300], [7, 1500], 'Rivecourt', 'Pont-à-Brelle'],
    every: 30,
  },
  {
    ...bus,
    entity: 5,
    number: 71,
    shown: 'K71',
    colour: '#FFFFFF',
    isOutlined: true,
    travelType: 'kelbo',
    lineType: 'KELBOLIJN',
    isUntracked: true,
    through: ['Hautefagne', 'Rivecourt', 'Bois-Renaud'],
    every: 60,
  },
  {
    ...bus,
    entity: 5,
    number: 90,
    shown: 'Flex',
    colour: '#526066',
    isOutlined: true,
    isFlex: true,
    isUntracked: true,
    state: 'new',
    through: ['Saint-Amé', 'Hautefagne', 'Sart-les-Aulnes', 'Bois-Renaud'],
    every: 0,
  },
  {
    ...bus,
    number: 41,
    shown: '41',
    colour: '#6E6E6E',
    state: 'removed',
    replacedBy: [46, 33],
    through: [[258, 2700], HUB],
    every: 0,
  },
  {
    ...bus,
    number: 43,
    shown: '43',
    colour: '#6E6E6E',
    state: 'removed-alone',
    through: [[216, 2700], HUB],
    every: 0,
  },
  {
    ...bus,
    number: 52,
    shown: '52',
    colour: '#2E8540',
    state: 'starts-later',
    through: [[331, 2700], HUB, [48, 2700]],
    every: 20,
  },
  {
    ...bus,
    number: 15,
    shown: '15',
    colour: '#9650AC',
    state: 'ended',
    through: [[181, 2700], HUB, [87, 2700]],
    every: 20,
  },
];
