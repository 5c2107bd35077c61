import type { Stop } from '@/backend/graphqlOperations';
import { StopIcon } from '@/signs/StopIcon';
import { useOpenStop } from '@/signs/useOpenStop';
import { t } from '@/utils/translate';
import { ListRow } from './ListRow';

interface Props {
  stop: Stop;
  isBold?: boolean;
  reason?: string | null;
  showFavorite?: boolean;
  edge: 'separator' | 'round' | 'none';
}

export const StopRow = ({ stop, showFavorite, reason, ...row }: Props) => {
  const openStop = useOpenStop();
  return (
    <ListRow
      {...row}
      sign={<StopIcon large stop={stop} showFavorite={showFavorite} />}
      name={stop.name}
      reason={reason}
      accessibilityLabel={`${stop.name ?? ''} ${reason ?? ''}`.trim()}
      accessibilityHint={t('acc_stop_card_hint')}
      onPress={() => openStop(stop)}
    />
  );
};
