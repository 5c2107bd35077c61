import { Screens } from '@/navigation/routeNames';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const next = [Screens.LINE, Screens.RIDE];
const options = withoutHeader(Screens.SEARCH);

export const SearchStack = () => <Stack id="search" first={Screens.SEARCH} options={options} next={next} />;
