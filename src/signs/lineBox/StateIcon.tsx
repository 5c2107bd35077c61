import { StyleSheet } from 'react-native';
import { useTheme } from 'styled-components/native';
import {
  LineBadgeChanged,
  LineBadgeFavorite,
  LineBadgeNew,
  LineBadgeNotServed,
  LineBadgeRemoved,
} from '@/shared/icons';
import type { LineState } from './state';

const icons = {
  notServed: LineBadgeNotServed,
  favorite: LineBadgeFavorite,
  removed: LineBadgeRemoved,
  new: LineBadgeNew,
  changed: LineBadgeChanged,
};

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: -5, bottom: -2, width: 12, height: 12, borderRadius: 6 },
});

/** At the lower right corner of a badge. */
export const StateIcon = ({ state }: { state: LineState }) => {
  const Icon = icons[state];
  // A border in the card's colour, which separates a red icon from a red badge.
  const ring = { backgroundColor: useTheme().card.background };
  return <Icon style={[styles.corner, ring]} />;
};
