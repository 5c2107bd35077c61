import { useLoggedIn } from '@/account/keychain';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { t } from '@/utils/translate';

export interface TabOption {
  text: string;
  choose: () => void;
}

interface Linking {
  /** False until the server has answered. */
  hasNoMethod: boolean;
  introduce: () => void;
}

/** The options in the tab's menu. */
export const useTabOptions = ({ hasNoMethod, introduce }: Linking): TabOption[] => {
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const buy = { text: t('products_options_buy_tickets'), choose: () => navigate(Screens.BUY_PRODUCTS) };
  if (!isLoggedIn) return [buy];
  const manage = () => navigate(Stacks.MORE, { screen: Screens.PAYMENT_METHODS_OVERVIEW });
  return [
    buy,
    { text: t('products_options_see_history'), choose: () => navigate(Screens.PRODUCTS_HISTORY) },
    hasNoMethod
      ? { text: t('products_options_link_payment_method'), choose: introduce }
      : { text: t('products_options_manage_payment_method'), choose: manage },
  ];
};
