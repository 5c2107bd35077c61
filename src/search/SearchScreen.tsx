import { useCallback, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { MessageBanner } from '@/announcements/MessageBanner';
import type { Stop } from '@/backend/graphqlOperations';
import { addBackButtonListener } from '@/device/backButton';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useIsFocused } from '@/navigation/useIsFocused';
import { AbsoluteBannerContainer } from '@/shared/AbsoluteBannerContainer';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useIsWide } from '@/shared/useIsWide';
import { notchSize } from '@/shared/sizes';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { MissingPermissionsBar } from './map/MissingPermissionsBar';
import { StopsAround, type StopsAroundCommands } from './map/StopsAround';
import { SearchResultList } from './results/SearchResultList';
import { Searchbox, type SearchboxCommands } from '@/shared/Searchbox';
import { useSearch } from './useSearch';

/** In milliseconds, until the panel is mounted above the map again. */
const RAISE_PANEL_AFTER = 750;

const useStyles = createStyleSheetHook('searchscreen', ({ screen }) => ({
  header: { paddingTop: notchSize + 12, paddingHorizontal: 16, paddingBottom: 8, gap: 8 },
  covering: { backgroundColor: screen.background },
  beside: { width: 420 },
  results: { flex: 1, paddingHorizontal: 16, backgroundColor: screen.background },
}));

/** Search for stops and lines, with a map of nearby stops. */
export const SearchScreen = ({ route, navigation }: ScreenProps<'Search'>) => {
  const styles = useStyles();
  const navigate = useNavigate();
  const search = useSearch();
  const { query, setQuery } = search;
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const isFocused = useIsFocused();
  const isWide = useIsWide();
  const searchbox = useRef<SearchboxCommands>(null);
  const around = useRef<StopsAroundCommands>(null);
  const [isSearching, setSearching] = useState(false);
  const [isPanelWanted, setPanelWanted] = useState(false);
  const [bannersHeight, setBannersHeight] = useState(0);

  const follow = useEffectEvent((wishes: NonNullable<typeof route.params>) => {
    if (!Object.values(wishes).some(wish => wish !== undefined)) return;
    if (wishes.focusResults === false) searchbox.current?.blur();
    const hasScreenReader = screenReaderEnabled || wishes.screenReaderEnabled;
    if (wishes.openNearbyStopsPanel && !hasScreenReader) {
      setTimeout(() => around.current?.raisePanel(), RAISE_PANEL_AFTER);
    }
    // Handled once: later visits to the tab shouldn't repeat it.
    navigation.setParams({
      focusResults: undefined,
      openNearbyStopsPanel: undefined,
      screenReaderEnabled: undefined,
    });
  });
  useEffect(() => {
    if (isFocused && route.params) follow(route.params);
  }, [isFocused, route.params]);

  if (!isFocused && isPanelWanted) setPanelWanted(false);
  if (isFocused && !isPanelWanted && route.params?.openNearbyStopsPanel) {
    setPanelWanted(true);
    setSearching(false);
  }
  useEffect(() => {
    if (!isFocused) searchbox.current?.blur();
  }, [isFocused]);
  // Only when the tab is left: who returns from a stop finds the list as it was.
  useEffect(
    () => navigation.getParent()?.addListener('blur', () => around.current?.lowerPanel()),
    [navigation],
  );

  useEffect(() => {
    if (!isFocused || !isSearching) return;
    return addBackButtonListener(() => {
      searchbox.current?.blur();
      setQuery('');
      setSearching(false);
      return true;
    });
  }, [isFocused, isSearching, setQuery]);

  const openStop = useCallback(
    (stop: Stop) => {
      void logEvent('PRESS_STOP_ON_HOME_MAP', { halteNummer: stop.id, omschrijvingLang: stop.name });
      navigate(Screens.STOP, { halteNummer: stop.id, stop });
    },
    [navigate],
  );

  return (
    <NonCenteredSceneContainer>
      <StopsAround
        ref={around}
        onStopPress={openStop}
        isCovered={isSearching}
        isMapCovered={isSearching && !isWide}
        isPanelWanted={isPanelWanted}
        bannersHeight={bannersHeight}
      >
        <View
          pointerEvents="box-none"
          style={[styles.header, isSearching && styles.covering, isWide && styles.beside]}
        >
          <AccessibilityFocuser disabled={isPanelWanted || Platform.OS === 'web'}>
            <Searchbox
              ref={searchbox}
              query={query}
              setQuery={setQuery}
              placeholder={t('search_placeholder')}
              showResults={isSearching}
              onFocus={() => {
                void logEvent('PRESS_SEARCH_FIELD');
                setSearching(true);
              }}
              onBack={() => setSearching(false)}
            />
          </AccessibilityFocuser>
          {!isSearching && <MissingPermissionsBar onPress={() => around.current?.askForLocation()} />}
        </View>
        {isSearching && (
          <View style={[styles.results, { paddingBottom: bannersHeight }, isWide && styles.beside]}>
            <SearchResultList search={search} />
          </View>
        )}
      </StopsAround>
      <AbsoluteBannerContainer onHeightChanged={setBannersHeight}>
        <MessageBanner tab="search" />
      </AbsoluteBannerContainer>
    </NonCenteredSceneContainer>
  );
};
