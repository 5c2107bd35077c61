import { createContext, useContext } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

/**
 * In a wide window some screens leave a part of the screen below in use: `beside` for such a panel, `covered` for the
 * screen below it. Undefined for all others, and on phones.
 */
export const PanelContext = createContext<'beside' | 'covered' | undefined>(undefined);
PanelContext.displayName = 'PanelContext';

// Not only covered, since the keyboard could still reach the content.
const hidden = { contentVisibility: 'hidden' } as ViewStyle;

/** The part of a screen that a panel covers. */
export const UnderPanel = ({ style, ...props }: ViewProps) => {
  const isCovered = useContext(PanelContext) === 'covered';
  return <View {...props} style={[style, isCovered && hidden]} />;
};
