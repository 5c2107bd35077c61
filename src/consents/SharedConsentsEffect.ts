import { useEffect, useRef } from 'react';
import { onOtherPage, tellOtherPages } from '@/device/otherPages';
import { consentsActions, getConsents, getUnsyncedLocalConsents } from '@/store/consents';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { forgetReads } from './service/client';

/** Applies answers that were given in another tab of the browser. */
export const SharedConsentsEffect = () => {
  const dispatch = useAppDispatch();
  const { data } = useAppSelector(getConsents);
  const unsent = useAppSelector(getUnsyncedLocalConsents);
  const shared = useRef<string>(undefined);

  useEffect(() => {
    const news = JSON.stringify({ data, unsent });
    if (shared.current && shared.current !== news) tellOtherPages('consents', news);
    shared.current = news;
  }, [data, unsent]);

  useEffect(
    () =>
      onOtherPage('consents', news => {
        if (!news) return;
        shared.current = news;
        const { data, unsent } = JSON.parse(news);
        // Cached answers of the service would restore the old ones.
        forgetReads();
        dispatch(consentsActions.setUnsyncedConsents(unsent));
        dispatch(consentsActions._setConsents({ data }));
      }),
    [dispatch],
  );
  return null;
};
