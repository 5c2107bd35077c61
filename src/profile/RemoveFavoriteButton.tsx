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

/** For stops and lines that no longer exist but are still favorites. Stays as a confirmation after the removal. */
export const RemoveFavoriteButton = ({ isFavorite, loading, text, textWhenDone, onPress }: Props) => {
  const [wasFavorite, setWasFavorite] = useState(isFavorite);
  // The favorites may be loaded after the page has opened.
  if (isFavorite && !wasFavorite) setWasFavorite(true);

  if (isFavorite) return <Button type="secondary" text={text} loading={loading} onPress={onPress} />;
  return wasFavorite && <Button type="secondary" text={textWhenDone} icon={<SmallCheck small />} disabled />;
};
