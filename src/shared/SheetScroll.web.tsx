// In the browser the sheet finds what scrolls under a finger by itself.
export { FlatList as SheetFlatList, ScrollView as SheetScrollView } from 'react-native';
