import { useCallback, useEffect, useRef, useState } from 'react';

interface Content<Data> {
  loading: boolean;
  /** Undefined while loading and after an error. */
  data?: Data;
}

/** Loads when mounted and on request. Old data is removed when it reloads. */
export const useContent = <Data>(ask: () => Promise<Data>) => {
  const [content, setContent] = useState<Content<Data>>({ loading: true });
  const latest = useRef(0);

  const load = useCallback(async () => {
    const attempt = ++latest.current;
    const data = await ask().catch(() => undefined);
    // Only the result of the latest request counts.
    if (attempt === latest.current) setContent({ loading: false, data });
  }, [ask]);
  useEffect(() => void load(), [load]);

  const retry = () => {
    setContent({ loading: true });
    void load();
  };
  return { ...content, retry };
};
