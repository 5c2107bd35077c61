import { useEffect, useMemo, useState, type PropsWithChildren } from 'react';
import { appVersion } from '@/config/appVersion';
import { canOpenURL } from '@/device/links';
import { findStoreVersion } from '@/device/storeVersion';
import { AppUpdateContext, type AppUpdate } from '@/shared/AppUpdateContext';
import { compareVersions } from '@/utils/compareVersions';

type Answer = Omit<AppUpdate, 'shouldUpdate'>;

/** Checks the store once for a newer version. */
export const AppUpdateProvider = ({ children }: PropsWithChildren) => {
  const [answer, setAnswer] = useState<Answer>({ canOpenUpdateUrl: false });

  useEffect(() => {
    const ask = async () => {
      const found = await findStoreVersion();
      if (!found) return;
      const { url, version } = found;
      const known = { storeUpdateUrl: url, currentVersion: appVersion, latestVersion: version };
      setAnswer({ ...known, canOpenUpdateUrl: false });
      setAnswer({ ...known, canOpenUpdateUrl: Boolean(url) && (await canOpenURL(url)) });
    };
    ask().catch(() => undefined);
  }, []);

  const value = useMemo(() => {
    const { latestVersion, currentVersion } = answer;
    const shouldUpdate =
      !!latestVersion && !!currentVersion && compareVersions(latestVersion, currentVersion) > 0;
    return { ...answer, shouldUpdate };
  }, [answer]);

  return <AppUpdateContext value={value}>{children}</AppUpdateContext>;
};
