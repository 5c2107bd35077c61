import type {
  AnnouncementEvent,
  ChangeLineEvent,
  ChangeStopEvent,
  Line,
  NewLineEvent,
  NewStopEvent,
  RemoveLineEvent,
  RemoveStopEvent,
  Stop,
} from '@/backend/graphqlOperations';
import type { ScreenParams } from '@/navigation/params';
import { Screens } from '@/navigation/routeNames';

export type StopEvent = ChangeStopEvent | NewStopEvent | RemoveStopEvent;
export type LineEvent = ChangeLineEvent | NewLineEvent | RemoveLineEvent;
/** A lasting change, unlike a detour or a disturbance. */
export type ChangeEvent = StopEvent | LineEvent;

/** What the announcements at hand are about: one of the two. */
export interface Subject {
  stop?: Stop | null;
  line?: Line | null;
}

const ofStops = {
  ChangeStopEvent: Screens.CHANGE_STOP_EVENT,
  NewStopEvent: Screens.NEW_STOP_EVENT,
  RemoveStopEvent: Screens.REMOVE_STOP_EVENT,
};
const ofLines = {
  ChangeLineEvent: Screens.CHANGE_LINE_EVENT,
  NewLineEvent: Screens.NEW_LINE_EVENT,
  RemoveLineEvent: Screens.REMOVE_LINE_EVENT,
};
const screens: Partial<Record<string, string>> = { ...ofStops, ...ofLines };

export const isStopEvent = ({ __typename: name }: AnnouncementEvent) => !!name && name in ofStops;
export const isChangeEvent = (item: AnnouncementEvent): item is ChangeEvent =>
  !!screens[item.__typename ?? ''];

/** The screen that tells all about a change; none without the stop or the line that changes. */
export const screenOf = (event: ChangeEvent, { stop, line }: Subject) => {
  const subject = isStopEvent(event) ? stop && { stop } : line && { line };
  if (!subject) return undefined;
  // Each screen takes the kind of event that it is named after, which the compiler cannot follow.
  const target = { name: screens[event.__typename ?? ''], params: { event, ...subject } };
  return target as { name: 'ChangeStopEvent'; params: ScreenParams['ChangeStopEvent'] };
};
