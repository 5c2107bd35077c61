import { useEffect, useState } from 'react';
import { getBffEndpoints, getConfig } from '@/config/remoteConfig';
import { Text } from '@/shared/Text';
import { checkStatus } from './checkStatus';
import type { Environment } from './environments';

/** The status reported by the chosen backend. Local backends have none. */
export const BackendStatus = ({ letter }: { letter: Environment }) => {
  const [answer, setAnswer] = useState<Awaited<ReturnType<typeof checkStatus>>>();
  const endpoint = letter === 'L' ? undefined : getBffEndpoints(getConfig())[letter];

  useEffect(() => {
    if (!endpoint) return;
    let isCurrent = true;
    void checkStatus(endpoint).then(status => isCurrent && setAnswer(status));
    return () => {
      isCurrent = false;
    };
  }, [endpoint]);

  if (!endpoint) return null;
  const text = answer ? (answer.error ?? JSON.stringify(answer.result, null, 2)) : 'Loading BFF status...';
  return (
    <Text small style={{ margin: 16 }}>
      {text}
    </Text>
  );
};
