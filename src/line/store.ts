import type { UnknownAction } from 'redux';
import type { RootState } from '@/store/state';

export interface LineState {
  /** Ids of announcements that were already shown on a line or ride screen. */
  seenLineAnnouncements: string[];
}

declare module '@/store/state' {
  interface RootState {
    line: LineState;
  }
}

const initialState: LineState = { seenLineAnnouncements: [] };

export const markLineAnnouncementsSeen = (ids: string[]) =>
  ({ type: 'line/MARK_LINE_ANNOUNCEMENTS_AS_SEEN', payload: ids }) as const;
export const resetSeenLineAnnouncements = () => ({ type: 'line/RESET_SEEN_LINE_ANNOUNCEMENTS' }) as const;

type LineAction = ReturnType<typeof markLineAnnouncementsSeen | typeof resetSeenLineAnnouncements>;

export const LineReducer = (state = initialState, unknownAction: UnknownAction): LineState => {
  const action = unknownAction as LineAction;
  switch (action.type) {
    case 'line/MARK_LINE_ANNOUNCEMENTS_AS_SEEN':
      return { ...state, seenLineAnnouncements: [...state.seenLineAnnouncements, ...action.payload] };
    case 'line/RESET_SEEN_LINE_ANNOUNCEMENTS':
      return { ...state, seenLineAnnouncements: [] };
    default:
      return state;
  }
};

export const getSeenLineAnnouncements = (state: RootState) => state.line.seenLineAnnouncements;
