import type { TextStyle } from 'react-native';

/** All digits are equally wide, so that times stand below each other and do not twitch when they change. */
export const figures: TextStyle = { fontVariant: ['tabular-nums'] };
