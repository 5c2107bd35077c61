import { createElement } from 'react';
import { getRoutePlannerIcon, type PlaceLook } from './getRoutePlannerIcon';

const style = { width: 24, height: 24 };

/** What kind of place it is, and whether it is a favorite or was chosen before. */
export const PlaceIcon = (look: PlaceLook) => createElement(getRoutePlannerIcon(look), { style });
