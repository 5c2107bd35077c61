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

type StopEvent = ChangeStopEvent | NewStopEvent | RemoveStopEvent;
type LineEvent = ChangeLineEvent | NewLineEvent | RemoveLineEvent;
/** A permanent change, unlike a detour or a disturbance. */
export type ChangeEvent = StopEvent | LineEvent;

/** The stop or the line of the announcements; only one of them is set. */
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

const isStopEvent = ({ __typename: name }: AnnouncementEvent) => !!name && name in ofStops;
export const isChangeEvent = (item: AnnouncementEvent): item is ChangeEvent =>
  !!screens[item.__typename ?? ''];

/** The screen for a change; undefined without the stop or line. */
export const screenOf = (event: ChangeEvent, { stop, line }: Subject) => {
  const subject = isStopEvent(event) ? stop && { stop } : line && { line };
  if (!subject) return undefined;
  // Each screen accepts its own type of event, which the type checker can't verify here.
  const target = { name: screens[event.__typename ?? ''], params: { event, ...subject } };
  return target as { name: 'ChangeStopEvent'; params: ScreenParams['ChangeStopEvent'] };
};
