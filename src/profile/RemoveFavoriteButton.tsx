import { useState } from 'react';
import { Button } from '@/shared/Button';
import { SmallCheck } from '@/shared/moreIcons';

interface Props {
  isFavorite: boolean;
  loading: boolean;
  text: string;
  textWhenDone: string;
  onPress: () => void;
}

/** Favorites outlive their stops and lines: lets one of those that are gone be removed, and says when it is. */
export const RemoveFavoriteButton = ({ isFavorite, loading, text, textWhenDone, onPress }: Props) => {
  const [wasFavorite, setWasFavorite] = useState(isFavorite);
  // On a page that was just opened the favorites come last.
  if (isFavorite && !wasFavorite) setWasFavorite(true);

  if (isFavorite) return <Button type="secondary" text={text} loading={loading} onPress={onPress} />;
  return wasFavorite && <Button type="secondary" text={textWhenDone} icon={<SmallCheck small />} disabled />;
};
