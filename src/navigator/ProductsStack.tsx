import { Screens } from '@/navigation/routeNames';
import { useLoadTolvia } from '@/tolvia/loadTolvia';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const withOwnHeader = [
  Screens.MY_PRODUCTS,
  Screens.BUY_PRODUCTS,
  Screens.SALDOCHECKER,
  Screens.LINK_PAYMENT_METHOD,
  Screens.PAYMENT_METHODS_OVERVIEW,
  Screens.PAYMENT_METHOD_DETAILS,
  Screens.LEGAL_AGREEMENT,
  Screens.VERIFY_NAME,
  Screens.PRODUCTS_HISTORY,
  Screens.LINK_SUBSCRIPTION_INFO,
  Screens.LINK_SUBSCRIPTION,
  Screens.LINK_SUBSCRIPTION_NFC,
  Screens.TRAVEL_INFO_CONSENT,
  Screens.SELECT_PIVEX_CARD,
];
const next = [
  Screens.BUY_PRODUCTS,
  Screens.TICKET_DETAILS,
  Screens.PRODUCTS_HISTORY,
  Screens.SALDOCHECKER,
  Screens.LINK_SUBSCRIPTION_INFO,
];
const options = withoutHeader(...withOwnHeader);

export const ProductsStack = () => {
  useLoadTolvia();
  return <Stack id="products" first={Screens.MY_PRODUCTS} options={options} next={next} />;
};
