import { reload } from '@/device/updates';
import { t } from '@/utils/translate';
import { banner } from './notice/notices';

/** A file of the app couldn't be loaded: the button restarts the app, which loads it again. */
export const showLoadingError = () =>
  banner.show({ heading: t('error_title').trim(), text: t('part_missing'), onPress: reload });
