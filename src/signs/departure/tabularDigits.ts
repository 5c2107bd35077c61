import { StyleSheet } from 'react-native';

const { tabular } = StyleSheet.create({ tabular: { fontVariant: ['tabular-nums'] } });

/** Digits of equal width, so that times are aligned and don't jump when they change. */
export const tabularDigits = tabular;
