import { StyleSheet } from 'react-native';

/** Not in the CSS of `styled`, whose shadows Android ignores. */
export const { shadow } = StyleSheet.create({
  shadow: { boxShadow: '0px 0px 20px rgba(0, 0, 0, 0.1)' },
});
