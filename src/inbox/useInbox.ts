import { useCallback, useEffect, useRef, useState } from 'react';
import { addListener } from '@/device/pushService';
import { getMessages, type InboxMessage } from './inboxService';

/** The initial value for every component that shows or counts messages. */
let latest: InboxMessage[] = [];

/** The messages of the push service, updated when they change. After an error the old ones stay. */
export const useInbox = () => {
  const [messages, setMessages] = useState(latest);
  const [loading, setLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const lastReading = useRef(0);

  const read = useCallback(async () => {
    const reading = ++lastReading.current;
    // Ignores outdated answers, which would restore deleted messages.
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
