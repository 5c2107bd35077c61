import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { captureException } from '@/telemetry/analytics';
import { retrySyncFn } from '@/utils/retry';
import { Sheet, type SheetCommands, type SheetProps } from './Sheet';

interface Props extends Omit<SheetProps, 'onClose'> {
  /** The panel's name in error reports. */
  name: string;
}

const MIDDLE = 1;
const OPENS_WITHIN = 1000;
const REOPENS_AFTER = 750;

/**
 * A sheet that can be lowered but not closed. On phones the library sometimes closes it or doesn't open it: then it
 * is opened again, and remounted if that fails.
 */
export const PanelSheet = ({ ref, name, index = 0, onChange, ...props }: Props) => {
  const sheet = useRef<SheetCommands>(null);
  const hasOpened = useRef(false);
  const [sheetKey, setSheetKey] = useState('initial-mount');

  useImperativeHandle(ref, () => ({
    snapToIndex: position => sheet.current?.snapToIndex(position),
    close: () => sheet.current?.close(),
  }));

  useEffect(() => {
    const open = () => sheet.current!.snapToIndex(index);
    const timer = setTimeout(() => {
      if (hasOpened.current) return;
      retrySyncFn(open, 5, 1000, `${name}Retrier`).catch(() => setSheetKey('re-mount'));
    }, OPENS_WITHIN);
    return () => clearTimeout(timer);
  }, [index, name]);

  const reopenAfter = (event: string) =>
    setTimeout(() => {
      try {
        sheet.current?.snapToIndex(MIDDLE);
      } catch (error) {
        const msg = `captured snapToIndex exception (${name} - ${event})`;
        void captureException(error, { tags: { msg } });
      }
    }, REOPENS_AFTER);

  return (
    <Sheet
      {...props}
      key={sheetKey}
      standsBeside
      ref={sheet}
      index={index}
      onChange={position => {
        if (position < 0) {
          reopenAfter('onCurrentSnapIndexChanged');
          return;
        }
        hasOpened.current = true;
        onChange?.(position);
      }}
      onClose={() => reopenAfter('onClose')}
    />
  );
};
