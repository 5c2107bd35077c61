import type * as Shapes from 'react-native-svg';

/** Browsers support SVG elements directly, so no library is needed. */
const element = <Name extends keyof typeof Shapes>(name: string) => name as unknown as (typeof Shapes)[Name];

export const Svg = element<'Svg'>('svg');
export const G = element<'G'>('g');
export const Path = element<'Path'>('path');
export const Circle = element<'Circle'>('circle');
export const Line = element<'Line'>('line');
export const Rect = element<'Rect'>('rect');
