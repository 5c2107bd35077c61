import type { GestureResponderEvent } from 'react-native';
import { useFirstPress, usePress } from './usePress';

/** The properties of a text that opens a page. In a browser it is a real link, which can be reached by keyboard. */
export const useLink = (address: string | undefined, open: () => void) => {
  const press = usePress(useFirstPress((_event: GestureResponderEvent) => open()));
  return {
    accessibilityRole: 'link' as const,
    href: address,
    onPress: (event: GestureResponderEvent) => {
      // The browser would follow the link, even if the press is ignored.
      event.preventDefault();
      press?.(event);
    },
  };
};
