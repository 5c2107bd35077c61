import { Screens } from '@/navigation/routeNames';
import { detailScreens } from './details';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const names = [Screens.SEARCH, ...detailScreens, Screens.MESSAGE_DETAIL];
const next = [Screens.LINE, Screens.RIDE];
const options = withoutHeader(Screens.SEARCH);

export const SearchStack = () => <Stack names={names} options={options} next={next} />;
