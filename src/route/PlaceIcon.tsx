import { createElement } from 'react';
import { getRoutePlannerIcon, type PlaceLook } from './icons/getRoutePlannerIcon';

/** The icon for a type of place, with a mark for favorites and recent places. */
export const PlaceIcon = ({ size = 24, ...look }: PlaceLook & { size?: number }) =>
  createElement(getRoutePlannerIcon(look), { style: { width: size, height: size } });
