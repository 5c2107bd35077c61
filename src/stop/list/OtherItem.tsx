import { Suspense } from 'react';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { LoadMoreButton } from '@/shared/LoadMoreButton';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { useBoard } from './BoardContext';
import { DepartureSectionHeader } from './DepartureSectionHeader';
import type { OtherItem as Item } from './items';
import { StopScreenSkeleton } from './StopScreenSkeleton';

// Not needed while there are departures.
const NoDepartures = lazyWithRetry(async () => (await import('../states/NoDepartures')).NoDepartures);

const EarlierButton = () => {
  const { isFetching, showMoreItems } = useBoard();
  return (
    <LoadMoreButton
      icon="up"
      title={t('stop_show_earlier')}
      isLoading={isFetching}
      onPress={() => {
        void logEvent('PRESS_SHOW_MORE');
        showMoreItems();
      }}
    />
  );
};

const Notice = () => {
  const board = useBoard();
  const { stop, isGone, hasError, onRefreshPress } = board;
  return hasError && !isGone && !stop?.isFlexOnly ? (
    <ErrorNotice
      error="error_getting_departures_for_stop"
      title={t('error_title')}
      showIcon={false}
      topMargin={18}
      retry={() => void onRefreshPress('ERROR_STATE_REFRESH_BUTTON')}
    />
  ) : (
    <Suspense fallback={null}>
      <NoDepartures
        stop={stop}
        isUnknown={board.isUnknown}
        date={board.date}
        mode={board.dateTimeVisualisation}
        onChooseDate={chosen => board.onChangeTimestamp(chosen, 'date', true)}
        onOpenNewStop={board.openNewStop}
      />
    </Suspense>
  );
};

/** An item that isn't a departure. */
export const OtherItem = ({ item }: { item: Item }) => {
  if (item.type === 'SectionHeader') return <DepartureSectionHeader header={item} />;
  if (item.type === 'LoadMore') return <EarlierButton />;
  return item.type === 'LoadingSkeleton' ? <StopScreenSkeleton /> : <Notice />;
};
