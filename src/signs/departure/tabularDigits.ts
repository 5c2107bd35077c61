import { StyleSheet } from 'react-native';

const { tabular } = StyleSheet.create({ tabular: { fontVariant: ['tabular-nums'] } });

/** All digits are equally wide, so that times stand below each other and do not twitch when they change. */
export const tabularDigits = tabular;
