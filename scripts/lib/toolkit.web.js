// The components that libraries use if they import the whole toolkit, which would otherwise be part of the browser's
// first script.
// oxlint-disable-next-line no-restricted-imports -- only bundles them
export { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
