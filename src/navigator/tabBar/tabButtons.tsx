import { moreActions } from '@/content/store';
import { Stacks } from '@/navigation/routeNames';
import { getActiveStopNotification } from '@/notifications/stopAlarm';
import { useTotalActiveTickets } from '@/products/productsHooks';
import type { TabId } from '@/shared/TabBarContext';
import { JointTicketsContext } from '@/shop/jointTickets';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { useContext, type ComponentType } from 'react';
import { TabButton, type TabButtonProps } from './TabButton';
import { useNewsCount } from './useNewsCount';

type Props = Pick<
  TabButtonProps,
  'routeKey' | 'isFocused' | 'tabIndex' | 'tabCount' | 'onPress' | 'onLongPress'
>;

const HomeTabButton = (props: Props) => (
  <TabButton {...props} title={t('tab_home')} icon="home" accessibilityHintiOS={t('acc_tab_home_hint')} />
);

const FavoritesTabButton = (props: Props) => (
  <TabButton
    {...props}
    title={t('tab_favorites')}
    icon="favorites"
    accessibilityHintiOS={t('acc_tab_favorites_hint')}
  />
);

const FirstTabButton = (props: Props) => {
  const hasWidgets = useAppSelector(isFeatureEnabled('home_widgets'));
  return hasWidgets ? <HomeTabButton {...props} /> : <FavoritesTabButton {...props} />;
};

const SearchTabButton = (props: Props) => (
  <TabButton
    {...props}
    title={t('tab_search')}
    icon="search"
    accessibilityHintiOS={t('acc_tab_search_hint')}
  />
);

const RoutePlannerTabButton = (props: Props) => {
  const hasActiveRoute = useAppSelector(state => Boolean(state.routeplanner.activeRouteV2));
  return (
    <TabButton
      {...props}
      title={t('tab_routeplanner')}
      icon="routeplanner"
      bubbleActive={hasActiveRoute}
      accessibilityHintiOS={t('acc_tab_routeplanner_hint')}
    />
  );
};

const hintOfTickets = (activeCount: number) => {
  if (!activeCount) return '';
  return `${activeCount > 1 ? t('acc_tickets_active', { activeCount }) : t('acc_ticket_active')}, `;
};

const ProductsTabButton = (props: Props) => {
  const activeCount = useTotalActiveTickets() + useContext(JointTicketsContext).activeCount;
  return (
    <TabButton
      {...props}
      title={t('tab_products')}
      icon="tickets"
      bubbleCounter={activeCount}
      accessibilityHint={`${hintOfTickets(activeCount)} ${t('acc_tickets_warning')}`}
      accessibilityHintiOS={t('acc_tab_tickets_hint')}
    />
  );
};

const hintOfNews = (number: number) => {
  if (!number) return '';
  return number > 1 ? t('acc_new_messages', { number }) : t('acc_new_message');
};

const MoreTabButton = ({ onPress, ...props }: Props) => {
  const dispatch = useAppDispatch();
  const hasStopAlarm = useAppSelector(state => Boolean(getActiveStopNotification(state)));
  const news = useNewsCount();
  const press = (routeKey: string) => {
    if (news > 0) dispatch(moreActions.markAllAsRead());
    onPress(routeKey);
  };
  return (
    <TabButton
      {...props}
      title={t('tab_more')}
      icon="more"
      bubbleActive={hasStopAlarm}
      bubbleCounter={news}
      accessibilityHint={hintOfNews(news)}
      accessibilityHintiOS={t('acc_tab_more_hint')}
      onPress={press}
    />
  );
};

/** The tabs by route name, with the ids that screens use. */
export const tabs: Record<string, { id: TabId; Button: ComponentType<Props> }> = {
  [Stacks.HOME]: { id: 'favorites', Button: FirstTabButton },
  [Stacks.SEARCH]: { id: 'search', Button: SearchTabButton },
  [Stacks.ROUTEPLANNER]: { id: 'routeplanner', Button: RoutePlannerTabButton },
  [Stacks.PRODUCTS]: { id: 'products', Button: ProductsTabButton },
  [Stacks.MORE]: { id: 'more', Button: MoreTabButton },
};
