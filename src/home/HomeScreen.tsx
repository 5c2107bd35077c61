import { Suspense, useContext, useState } from 'react';
import { Platform, ScrollView } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { MessageBanner } from '@/announcements/MessageBanner';
import { AbsoluteBannerContainer } from '@/shared/AbsoluteBannerContainer';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { HomeScreenContext, useHomeScreenContext } from '@/shared/HomeScreenContext';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { RefreshControlAsync } from '@/shared/RefreshControlAsync';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { StopPassagesContext } from '@/signs/StopPassages';
import { wait } from '@/utils/wait';
import { AccountHome } from './content/AccountHome';
import { useHomeFrame } from './content/WidgetColumns';
import { HomeHeader } from './header/HomeHeader';
import { useWidgets } from './widgets/useWidgets';

const HomeLoginDialog = lazyWithRetry(async () => (await import('./header/HomeLoginDialog')).HomeLoginDialog);
const SignedOutHome = lazyWithRetry(async () => (await import('./content/SignedOutHome')).SignedOutHome);

/** In milliseconds: the minimum time for which a refresh shows its indicator. */
const REFRESH_TIME = 750;
const content = { padding: 8, gap: 16 };

/** The app's first tab. */
export const HomeScreen = () => {
  const isLoggedIn = useLoggedIn();
  const refreshes = useHomeScreenContext();
  const departures = useContext(StopPassagesContext);
  const widgets = useWidgets();
  const frame = useHomeFrame();
  const [bannerRoom, setBannerRoom] = useState(0);
  const [login, setLogin] = useState<'never' | 'open' | 'closed'>('never');
  const openLogin = useLatestCallback(() => setLogin('open'));

  /** Old content stays until new content has arrived, so that departures remain visible on a slow network. */
  const refresh = () => {
    departures.refresh();
    refreshes.fireRefreshEvent();
    return isLoggedIn ? widgets.refetch() : wait(REFRESH_TIME);
  };

  return (
    <HomeScreenContext value={refreshes}>
      <NonCenteredSceneContainer style={{ paddingBottom: bannerRoom }}>
        <AccessibilityFocuser disabled={Platform.OS === 'web'}>
          <HomeHeader editButtonEnabled={!isLoggedIn || Boolean(widgets.data)} onLogin={openLogin} />
        </AccessibilityFocuser>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[frame, content]}
          refreshControl={<RefreshControlAsync onRefresh={refresh} />}
        >
          {isLoggedIn ? (
            <AccountHome {...widgets} onRetry={() => void refresh()} />
          ) : (
            <Suspense fallback={null}>
              <SignedOutHome onEdit={openLogin} />
            </Suspense>
          )}
        </ScrollView>
        <AbsoluteBannerContainer onHeightChanged={setBannerRoom}>
          <MessageBanner tab="favorites" frame={frame} />
        </AbsoluteBannerContainer>
        {login !== 'never' && (
          <Suspense fallback={null}>
            <HomeLoginDialog visible={login === 'open'} onDialogClose={() => setLogin('closed')} />
          </Suspense>
        )}
      </NonCenteredSceneContainer>
    </HomeScreenContext>
  );
};
