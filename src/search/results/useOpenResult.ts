import { dismissKeyboard } from '@/device/keyboard';
import { useAppDispatch } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import type { SearchResultItem } from '../searchResults';
import { searchTypeGuards } from '../searchTypeGuards';
import { recentsActions } from '../store';
import { getSearchEventByType } from './getSearchEventByType';

/** In milliseconds. Changing the recent searches at once would move the list under the finger. */
const REMEMBER_AFTER = 1000;

/** Opens a result and adds it to the recent searches. */
export const useOpenResult = ({ type, data }: SearchResultItem, query: string, open: () => void) => {
  const dispatch = useAppDispatch();
  return () => {
    dismissKeyboard();
    setTimeout(() => dispatch(recentsActions.addToRecents(data)), REMEMBER_AFTER);
    const kind = searchTypeGuards.isStop(data) ? 'STOP' : 'LINE';
    void logEvent(getSearchEventByType(type, query), { type: kind, query });
    open();
  };
};
