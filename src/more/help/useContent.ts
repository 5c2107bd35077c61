import { useCallback, useEffect, useRef, useState } from 'react';

interface Content<Data> {
  loading: boolean;
  /** Absent after a failure, too. */
  data?: Data;
}

/** Asks the editors' service when the screen opens, and again when asked to; what was there before is not shown again. */
export const useContent = <Data>(ask: () => Promise<Data>) => {
  const [content, setContent] = useState<Content<Data>>({ loading: true });
  const latest = useRef(0);

  const load = useCallback(async () => {
    const attempt = ++latest.current;
    const data = await ask().catch(() => undefined);
    // Of two attempts the later one counts.
    if (attempt === latest.current) setContent({ loading: false, data });
  }, [ask]);
  useEffect(() => void load(), [load]);

  const retry = () => {
    setContent({ loading: true });
    void load();
  };
  return { ...content, retry };
};
