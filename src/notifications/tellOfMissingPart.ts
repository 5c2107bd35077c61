import { reload } from '@/device/updates';
import { t } from '@/utils/translate';
import { banner } from './notice/notices';

/** A press starts the app anew, which brings what is missing. */
export const tellOfMissingPart = () =>
  banner.show({ heading: t('error_title').trim(), text: t('part_missing'), onPress: reload });
