import { useEffect } from 'react';
import { subscribe, unsubscribe } from '@/utils/pubSub';
import { applyRemoteConfig } from './applyRemoteConfig';

export const RemoteConfigEffect = () => {
  useEffect(() => {
    const token = subscribe('remote-config', (_, document) => applyRemoteConfig(document));
    return () => unsubscribe(token);
  }, []);
  return null;
};
