import { View, type LayoutChangeEvent } from 'react-native';
import type { Line, Stop } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { memoised } from '@/shared/memoised';
import type { Visualisation } from '@/signs/dateTimeStrings';
import { logDateChoice } from '@/signs/logDateChoice';
import { StopBar } from '@/signs/StopBar';
import { TimeHeader } from '@/signs/TimeHeader';

interface Props {
  id: string;
  title?: string | null;
  stop?: Stop | null;
  date: Date;
  visualisation?: Visualisation;
  /** With `reset`, the board returns to its first departure. */
  onSetDate: (date: Date, visualisation: Visualisation, reset: boolean) => void;
  onLinePressed: (line: Line) => void;
  onOpenAllLines: (lines: Line[]) => void;
  onRefreshPress?: () => void;
  isRefreshing?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  onStopBarLayout?: (event: LayoutChangeEvent) => void;
}

const useStyles = createStyleSheetHook('stopheader', ({ stopScreen: { stopHeader } }) => ({
  all: { width: '100%' },
  stop: {
    backgroundColor: stopHeader.background,
    borderBottomWidth: 1,
    borderBottomColor: stopHeader.seperator,
  },
}));

/** The stop's name, and the date and time of the departures. */
export const StopHeader = memoised(
  ({
    id,
    title,
    stop,
    date,
    visualisation,
    onSetDate,
    onLinePressed,
    onOpenAllLines,
    onRefreshPress,
    isRefreshing,
    onLayout,
    onStopBarLayout,
  }: Props) => {
    const styles = useStyles();
    return (
      <View onLayout={onLayout} style={styles.all}>
        <View style={styles.stop}>
          <StopBar
            stopId={id}
            title={title}
            stop={stop}
            onLinePressed={onLinePressed}
            onOpenAllLines={onOpenAllLines}
            addTopPadding={false}
            onLayout={onStopBarLayout}
          />
        </View>
        <TimeHeader
          date={date}
          visualisation={visualisation}
          isRefreshing={isRefreshing}
          onRefresh={onRefreshPress}
          setDate={(chosen, mode) => {
            logDateChoice('STOP', chosen, mode);
            onSetDate(chosen, mode, true);
          }}
        />
      </View>
    );
  },
);
StopHeader.displayName = 'StopHeader';
