import { StyleSheet } from 'react-native';

export const { shadow } = StyleSheet.create({
  shadow: { boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.35)' },
});
