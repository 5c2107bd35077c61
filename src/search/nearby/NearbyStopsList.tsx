import { View } from 'react-native';
import type { Stop } from '@/backend/graphqlOperations';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { Picture } from '@/shared/Picture';
import { SheetFlatList, SheetScrollView } from '@/shared/SheetScroll';
import { Text } from '@/shared/Text';
import { StopCard } from '@/signs/StopCard';
import { useOpenStop } from '@/signs/useOpenStop';
import { t } from '@/utils/translate';

interface Props {
  stops?: Stop[];
  isLoading: boolean;
  hasLocationError: boolean;
  retry: () => void;
  /** Moves the screen reader's focus here. */
  shouldHaveFocus: boolean;
  bannersHeight: number;
}

const useStyles = createStyleSheetHook('nearbystopslist', ({ card }) => ({
  list: { paddingHorizontal: 16, paddingTop: 12 },
  card: { alignItems: 'center', gap: 16, padding: 24, borderRadius: 8, backgroundColor: card.background },
  picture: { width: 128, height: 128 },
  text: { textAlign: 'center' },
  loading: { marginTop: 48 },
}));

export const NearbyStopsList = ({
  stops,
  isLoading,
  hasLocationError,
  retry,
  shouldHaveFocus,
  bannersHeight,
}: Props) => {
  const styles = useStyles();
  const openStop = useOpenStop();
  const room = [styles.list, { paddingBottom: 12 + bannersHeight }];

  if (isLoading) {
    return (
      <AccessibilityFocuser disabled={!shouldHaveFocus}>
        <LoadingIndicator style={styles.loading} />
      </AccessibilityFocuser>
    );
  }
  if (stops?.length) {
    return (
      <SheetFlatList
        data={stops}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => {
          const card = <StopCard isNearby showPassages stop={item} onPress={openStop} />;
          return index === 0 && shouldHaveFocus ? <AccessibilityFocuser>{card}</AccessibilityFocuser> : card;
        }}
        contentContainerStyle={room}
      />
    );
  }
  return (
    <SheetScrollView contentContainerStyle={room}>
      <View style={styles.card}>
        {stops ? (
          <>
            <Picture name="puzzledBus" style={styles.picture} />
            <Text style={styles.text}>{t('no_stops_description')}</Text>
          </>
        ) : (
          <ErrorNotice
            fullWidth
            showIcon={false}
            title={t('error_title')}
            error={hasLocationError ? 'no-location-found' : 'bad-request'}
            retry={retry}
          />
        )}
      </View>
    </SheetScrollView>
  );
};
