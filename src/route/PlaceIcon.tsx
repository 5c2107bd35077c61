import { createElement } from 'react';
import { getRoutePlannerIcon, type PlaceLook } from './icons/getRoutePlannerIcon';

/** What kind of place it is, and whether it is a favorite or was chosen before. */
export const PlaceIcon = ({ size = 24, ...look }: PlaceLook & { size?: number }) =>
  createElement(getRoutePlannerIcon(look), { style: { width: size, height: size } });
