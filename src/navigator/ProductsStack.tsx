import { Screens } from '@/navigation/routeNames';
import { detailScreens } from './details';
import { Preview } from './preview';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const names = [Screens.MY_PRODUCTS, ...detailScreens, Screens.MESSAGE_DETAIL];
const options = withoutHeader(Screens.MY_PRODUCTS);

export const ProductsStack = () => <Stack names={names} options={options} preview={Preview} />;
