// What the libraries that import the whole toolkit use of it: all of it would come into the browser's first file.
export { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
