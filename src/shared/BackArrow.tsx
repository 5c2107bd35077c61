import { t } from '@/utils/translate';
import { ArrowLeftBlack } from './moreIcons';

/** The back button of a coloured header. */
export const BackArrow = ({ onPress }: { onPress: () => void }) => (
  <ArrowLeftBlack
    XXL
    accessible
    accessibilityRole="button"
    accessibilityLabel={t('acc_navigation_back_label')}
    accessibilityHint={t('acc_navigation_back_hint')}
    onPress={onPress}
  />
);
