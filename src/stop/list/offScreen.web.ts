import { StyleSheet, type ViewStyle } from 'react-native';

/** The browser neither lays out nor paints a row that is out of sight; it takes it to be as high as most are. */
export const { offScreen } = StyleSheet.create({
  offScreen: { contentVisibility: 'auto', containIntrinsicSize: 'auto 111px' } as ViewStyle,
});
