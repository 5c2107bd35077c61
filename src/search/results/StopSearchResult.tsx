import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Stop } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useFavoriteStop } from '@/profile/useFavoriteStop';
import { asCard } from '@/shared/asCard';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { HighlightText } from '@/shared/HighlightText';
import { ArrowRight, Close, Favorite, NoFavorite } from '@/shared/icons';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { LocationMarker } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { Badge } from '@/signs/Badge';
import { useValidBadges } from '@/signs/badges';
import { getStopDescription } from '@/signs/getStopDescription';
import { LineBoxRow } from '@/signs/LineBoxRow';
import { StopIcon } from '@/signs/StopIcon';
import { useStopAccessibilityLabel } from '@/signs/stopLabels';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import type { SearchResultItem } from '../searchResults';
import { recentsActions } from '../store';
import { useOpenResult } from './useOpenResult';

interface Props {
  result: SearchResultItem & { data: Stop };
  query: string;
  favoriteMode?: boolean;
}

const useStyles = createStyleSheetHook('stopsearchresult', ({ card, font, separator }) => ({
  card: { width: '100%', marginBottom: 12, borderRadius: 8, backgroundColor: card.background },
  content: { padding: 12, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  name: { fontSize: 16, lineHeight: 20, fontFamily: font.family.bold },
  address: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bold: { fontFamily: font.family.bold },
  // Beside the touchable instead of inside, since buttons can't be nested.
  remove: { position: 'absolute', top: 12, right: 12, height: 28, justifyContent: 'center' },
  removePlace: { width: 22 },
  separator: { height: 1, backgroundColor: separator },
}));

export const StopSearchResult = ({ result, query, favoriteMode = false }: Props) => {
  const stop = result.data;
  const styles = useStyles();
  const { font } = useTheme();
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const { isFavorite, loading, onFavoritePress } = useFavoriteStop(stop.id);
  const badges = useValidBadges(stop.badges, 'SEARCH');
  const label = useStopAccessibilityLabel()({ stop, announceAddress: true });
  const open = useOpenResult(result, query, () => navigate(Screens.STOP, { halteNummer: stop.id, stop }));
  const places = getStopDescription(stop, language);
  const isRemovable = !favoriteMode && result.type === 'recent' && !query;

  const sign = () => {
    if (isRemovable) return <View style={styles.removePlace} />;
    if (!favoriteMode) return <ArrowRight large />;
    if (loading) return <LoadingIndicator size={16} />;
    return isFavorite ? <Favorite large /> : <NoFavorite large />;
  };
  const highlighted = { highlight: query, highlightColor: font.highlightColor };

  return (
    <View {...asCard} style={styles.card}>
      <SafeTouchable
        accessibilityRole="button"
        {...(favoriteMode
          ? {
              accessibilityLabel: t(isFavorite ? 'remove_favorite_stop' : 'add_favorite_stop', {
                stop: label ?? '',
              }),
              accessibilityHint: t(isFavorite ? 'acc_unfavorite_stop_hint' : 'acc_favorite_stop_hint'),
            }
          : { accessibilityLabel: label, accessibilityHint: t('acc_search_result_stop_hint') })}
        onPress={favoriteMode ? () => void onFavoritePress(stop, 'PRESS_FAVORITE_STOP_ADD_MODAL') : open}
        style={styles.content}
      >
        <View style={styles.head}>
          <StopIcon large stop={stop} />
          <HighlightText {...highlighted} text={stop.name ?? ''} style={styles.name} />
          {sign()}
        </View>
        {!!stop.address && (
          <View style={styles.address}>
            <LocationMarker small />
            <HighlightText
              {...highlighted}
              showHighlightedAsBold
              text={stop.address}
              boldStyle={styles.bold}
            />
          </View>
        )}
        <Text light numberOfLines={2}>
          {places ? `${stop.id} - ${t('direction')} ${places}.` : stop.id}
        </Text>
        <LineBoxRow lines={stop.lines} />
        {badges.length > 0 && <View style={styles.separator} />}
        {badges.map(badge => (
          <Badge key={badge.label?.nl} accessible={false} badge={badge} />
        ))}
      </SafeTouchable>
      {isRemovable && (
        <View style={styles.remove}>
          <Close
            large
            accessibilityRole="button"
            accessibilityLabel={t('acc_routeplanner_delete_recent_location_label', {
              location: stop.name ?? '',
            })}
            onPress={() => dispatch(recentsActions.removeFromRecents(stop))}
          />
        </View>
      )}
    </View>
  );
};
