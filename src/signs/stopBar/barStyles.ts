import { StyleSheet } from 'react-native';

export const BAR_PADDING = 15;

export const barStyles = StyleSheet.create({
  bar: { gap: 8, paddingHorizontal: BAR_PADDING, paddingBottom: BAR_PADDING },
  withTop: { paddingTop: BAR_PADDING },
  top: { gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  unknownName: { width: 160, maxWidth: '100%', height: 20, borderRadius: 5 },
  lines: { minHeight: 26 },
  badges: { gap: 8 },
});
