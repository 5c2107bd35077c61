import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from './theme';

/**
 * For a card around its button, or inside it: in a browser it gets a shadow under the mouse, see `prepareLook.web.ts`.
 * A card that is itself the button gets it without this.
 */
export const asCard = { dataSet: { card: '' } };

/** White with round corners, as cards are in the light theme. `styled` gives each corner its own radius. */
export const looksLikeCard = (style: StyleProp<ViewStyle>) => {
  const look = StyleSheet.flatten(style) ?? {};
  const isRound = look.borderRadius || (look.borderTopLeftRadius && look.borderBottomLeftRadius);
  return look.backgroundColor === colors.white && Boolean(isRound);
};
