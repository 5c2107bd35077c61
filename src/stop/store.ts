import type { UnknownAction } from 'redux';
import type { RootState } from '@/store/state';

export interface StopState {
  /** Ids of announcements that were already shown on a stop screen. */
  seenStopAnnouncements: string[];
}

declare module '@/store/state' {
  interface RootState {
    stop: StopState;
  }
}

const initialState: StopState = { seenStopAnnouncements: [] };

export const markStopAnnouncementsSeen = (ids: string[]) =>
  ({ type: 'stop/MARK_STOP_ANNOUNCEMENTS_AS_SEEN', payload: ids }) as const;
export const resetSeenStopAnnouncements = () => ({ type: 'stop/RESET_SEEN_STOP_ANNOUNCEMENTS' }) as const;

type StopAction = ReturnType<typeof markStopAnnouncementsSeen | typeof resetSeenStopAnnouncements>;

export const StopReducer = (state = initialState, unknownAction: UnknownAction): StopState => {
  const action = unknownAction as StopAction;
  switch (action.type) {
    case 'stop/MARK_STOP_ANNOUNCEMENTS_AS_SEEN':
      return { ...state, seenStopAnnouncements: [...state.seenStopAnnouncements, ...action.payload] };
    case 'stop/RESET_SEEN_STOP_ANNOUNCEMENTS':
      return { ...state, seenStopAnnouncements: [] };
    default:
      return state;
  }
};

export const getSeenStopAnnouncements = (state: RootState) => state.stop.seenStopAnnouncements;
