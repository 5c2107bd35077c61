import { StyleSheet, type ViewStyle } from 'react-native';

/**
 * `content-visibility`: the browser skips layout and paint of rows that aren't visible, and assumes an average
 * height.
 */
export const { offScreen } = StyleSheet.create({
  offScreen: { contentVisibility: 'auto', containIntrinsicSize: 'auto 111px' } as ViewStyle,
});
