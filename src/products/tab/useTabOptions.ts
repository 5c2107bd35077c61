import { useLoggedIn } from '@/account/keychain';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useHasScreen } from '@/navigation/useHasScreen';
import { t } from '@/utils/translate';

export interface TabOption {
  text: string;
  choose: () => void;
}

/** What else can be done with tickets. */
export const useTabOptions = (): TabOption[] => {
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const hasShop = useHasScreen(Screens.BUY_PRODUCTS);
  const hasHistory = useHasScreen(Screens.PRODUCTS_HISTORY);
  const options: [isThere: boolean, option: TabOption][] = [
    [hasShop, { text: t('products_options_buy_tickets'), choose: () => navigate(Screens.BUY_PRODUCTS) }],
    [
      isLoggedIn && hasHistory,
      { text: t('products_options_see_history'), choose: () => navigate(Screens.PRODUCTS_HISTORY) },
    ],
  ];
  return options.filter(([isThere]) => isThere).map(([, option]) => option);
};
