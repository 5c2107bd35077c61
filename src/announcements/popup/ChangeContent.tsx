import type { ChangeEvent, Subject } from '../changes/kinds';
import {
  ChangeLineEventContent,
  NewLineEventContent,
  RemoveLineEventContent,
} from '../changes/LineEventContent';
import {
  ChangeStopEventContent,
  NewStopEventContent,
  RemoveStopEventContent,
} from '../changes/StopEventContent';

/** The description of a change, if the stop or line is given. */
export const ChangeContent = ({ event, stop, line }: Subject & { event: ChangeEvent }) => {
  switch (event.__typename) {
    case 'NewStopEvent':
      return <NewStopEventContent event={event} />;
    case 'RemoveStopEvent':
      return <RemoveStopEventContent event={event} />;
    case 'ChangeStopEvent':
      return stop && <ChangeStopEventContent event={event} stop={stop} />;
    case 'ChangeLineEvent':
      return line && <ChangeLineEventContent event={event} line={line} />;
    case 'NewLineEvent':
      return line && <NewLineEventContent event={event} line={line} />;
    case 'RemoveLineEvent':
      return line && <RemoveLineEventContent event={event} line={line} />;
    default:
      return null;
  }
};
