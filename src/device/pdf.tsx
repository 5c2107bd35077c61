import Document from 'react-native-pdf';
import { StyleSheet } from 'react-native';

interface Props {
  /** A file that the app has saved. */
  path: string;
}

/** Shows the pages of a PDF; fills its parent. */
export const Pdf = ({ path }: Props) => (
  <Document source={{ uri: `file://${encodeURI(path)}` }} style={StyleSheet.absoluteFill} />
);
