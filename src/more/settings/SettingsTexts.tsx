import { Platform } from 'react-native';
import styled from 'styled-components/native';
import { Text, type TextProps } from '@/shared/Text';

/** In a browser a long value is below the row's text. */
const maxWidth = Platform.OS === 'web' ? '100%' : '60%';

/** The current value, at the right of a row. */
export const Value = (props: TextProps) => (
  <Text {...props} color="font.subtileColor" style={{ flexShrink: 1, maxWidth, textAlign: 'right' }} />
);

/** The title of a group. */
export const Subtitle = styled(Text).attrs({ medium: true, color: 'font.subtileColor' })`
  padding: 0 16px 8px;
`;

/** Explains a group. */
export const Note = styled(Text).attrs({ small: true, light: true, color: 'font.subtileColor' })`
  padding: 8px 16px 0;
`;

/** The title of a section. */
export const GroupTitle = styled(Text).attrs({ large: true, bold: true, accessibilityRole: 'header' })`
  padding: 24px 16px 12px;
`;
