import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import type { ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useProfile } from '@/profile/useProfile';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { HeaderOptions } from '@/shared/HeaderOptions';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { createLogger } from '@/utils/logger';
import { OfflineLine } from './profile/OfflineLine';
import { ProfileActionSheet } from './profile/ProfileActionSheet';
import { ProfileContent } from './profile/ProfileContent';
import { useDelayedSwitch } from './profile/useDelayedSwitch';

const logger = createLogger('Profile');

export const ProfileScreen = ({ navigation }: ScreenProps<'Profile'>) => {
  const isLoggedIn = useLoggedIn();
  const { isConnected } = useNetworkInfo();
  const { data, loading, error, refetch } = useProfile();
  const [isSheetOpen, setSheetOpen] = useState(false);
  useDelayedSwitch(!isLoggedIn, () => navigation.replace(Screens.LOGIN));

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderOptions noFavoriteIcon onExtraPress={() => setSheetOpen(true)} />,
    });
  }, [navigation]);

  const refresh = useEffectEvent(() => {
    refetch().catch(failure => logger.info('The profile could not be fetched', failure));
  });
  useEffect(() => {
    if (isConnected && isLoggedIn) refresh();
  }, [isConnected, isLoggedIn]);

  const content = () => {
    // Cached data is shown, also when a refresh fails.
    if (data?.profile) return <ProfileContent profile={data.profile} />;
    if (loading) return <LoadingIndicator />;
    return error && isLoggedIn && <ErrorNotice error="unknown" topMargin={64} />;
  };

  return (
    <NonCenteredSceneContainer>
      {!isConnected && <OfflineLine />}
      <ScrollView contentContainerStyle={loading && !data && { flexGrow: 1, justifyContent: 'center' }}>
        {content()}
      </ScrollView>
      <ProfileActionSheet show={isSheetOpen} onClose={() => setSheetOpen(false)} />
    </NonCenteredSceneContainer>
  );
};
