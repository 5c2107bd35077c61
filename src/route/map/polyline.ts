import type { RouteResultStep } from '@/backend/graphqlOperations';
import { openGoogleMapsUrl } from '@/shared/externalApps';
import type { Position } from '../types';

const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/**
 * Numbers are encoded in groups of five bits, lowest first; the sixth bit means that more follow. An incomplete text
 * ends early.
 */
const readNumbers = (text: string) => {
  const numbers: number[] = [];
  let value = 0;
  let weight = 1;
  for (const character of text) {
    const digit = DIGITS.indexOf(character);
    if (digit < 0) break;
    value += (digit % 32) * weight;
    weight *= 32;
    if (digit < 32) {
      numbers.push(value);
      value = 0;
      weight = 1;
    }
  }
  return numbers;
};

/** Odd numbers are negative. */
const signed = (value: number) => (value % 2 ? -(value + 1) / 2 : value / 2);

/**
 * Decodes a "flexible polyline". After the version, one number contains the precision and whether there are heights.
 */
const decode = (text: string): Position[] => {
  const [, format = 0, ...steps] = readNumbers(text);
  const unit = 10 ** (format % 16);
  const dimensions = Math.floor(format / 16) % 8 ? 3 : 2;
  const points: Position[] = [];
  let latitude = 0;
  let longitude = 0;
  for (let index = 0; index + dimensions <= steps.length; index += dimensions) {
    latitude += signed(steps[index]!);
    longitude += signed(steps[index + 1]!);
    points.push({ latitude: latitude / unit, longitude: longitude / unit });
  }
  return points;
};

/** The path of a step, including its ends. */
export const decodePolylineToCoords = (polyline?: string | null) => {
  if (!polyline) throw new Error('polyline is undefined');
  const coordinates = decode(polyline);
  return { coordinates, departure: coordinates[0], arrival: coordinates.at(-1) };
};

/** Opens directions for a step on foot or by bicycle in the phone's map app. */
export const openStepInMaps = async (step: RouteResultStep) => {
  try {
    const { departure, arrival } = decodePolylineToCoords('polyline' in step ? step.polyline : undefined);
    if (!departure || !arrival) return;
    await openGoogleMapsUrl(departure, arrival, step.__typename === 'WalkingStep' ? 'walking' : 'bicycling');
  } catch (error) {
    console.debug('Could not open step in Google Maps', error);
  }
};
