import type { Stop } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { StopIcon } from '@/signs/StopIcon';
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
  const navigate = useNavigate();
  return (
    <ListRow
      {...row}
      sign={<StopIcon large stop={stop} showFavorite={showFavorite} />}
      name={stop.name}
      reason={reason}
      accessibilityLabel={`${stop.name ?? ''} ${reason ?? ''}`.trim()}
      accessibilityHint={t('acc_stop_card_hint')}
      onPress={() => navigate({ name: Screens.STOP, params: { halteNummer: stop.id } })}
    />
  );
};
