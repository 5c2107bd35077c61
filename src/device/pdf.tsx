import Document from 'react-native-pdf';
import { StyleSheet } from 'react-native';

interface Props {
  /** Of a file that the app has written. */
  path: string;
}

/** Fills its parent with the pages of a document. */
export const Pdf = ({ path }: Props) => (
  <Document source={{ uri: `file://${encodeURI(path)}` }} style={StyleSheet.absoluteFill} />
);
