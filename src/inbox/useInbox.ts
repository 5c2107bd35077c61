import { useCallback, useEffect, useRef, useState } from 'react';
import { addListener } from '@/device/pushService';
import { getMessages, type InboxMessage } from './inboxService';

/** What the next place that shows messages, or counts them, begins with. */
let latest: InboxMessage[] = [];

/** The messages of the push service, kept in step with it. After a failed reading the earlier ones stay. */
export const useInbox = () => {
  const [messages, setMessages] = useState(latest);
  const [loading, setLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const lastReading = useRef(0);

  const read = useCallback(async () => {
    const reading = ++lastReading.current;
    // An answer that was overtaken by a later one would bring deleted messages back.
    const settle = (apply: () => void) => {
      if (reading !== lastReading.current) return;
      apply();
      setLoading(false);
    };
    try {
      const found = await getMessages();
      settle(() => {
        latest = found;
        setMessages(found);
        setHasFailed(false);
      });
    } catch {
      settle(() => setHasFailed(true));
    }
  }, []);

  const retry = useCallback(() => {
    setLoading(true);
    void read();
  }, [read]);

  useEffect(() => {
    void read();
    return addListener('messageCenterUpdated', () => void read());
  }, [read]);

  const unreadCount = messages.filter(({ isRead }) => !isRead).length;
  return { loading, messages, unreadCount, hasFailed, retry };
};
