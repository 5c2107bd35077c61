import { StyleSheet } from 'react-native';

export const barStyles = StyleSheet.create({
  bar: { gap: 8, paddingHorizontal: 15, paddingBottom: 15 },
  withTop: { paddingTop: 15 },
  top: { gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  badges: { gap: 8 },
});
