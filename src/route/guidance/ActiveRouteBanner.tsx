import { useTheme } from 'styled-components/native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { BottomBanner } from '@/shared/BottomBanner';
import { RoutePlanner } from '@/shared/moreIcons';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { getActiveRoute } from '../store';

/** Opens the followed route. */
export const ActiveRouteBanner = () => {
  const navigate = useNavigate();
  const { text } = useTheme().messageBanner;
  const activeRoute = useAppSelector(getActiveRoute);
  if (!activeRoute?.route) return null;

  const goToActiveRoute = () =>
    navigate({
      name: Screens.ROUTE,
      params: { ...activeRoute, isDepartureFavorite: false, isArrivalFavorite: false },
    });
  return (
    <BottomBanner
      pinToBottom={false}
      icon={<RoutePlanner large tintColor={text} />}
      title={t('active_route_banner')}
      onPress={goToActiveRoute}
    />
  );
};
