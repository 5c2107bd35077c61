import { useState } from 'react';
import { useEncryptPrivateInfoMutation } from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';
import { useLatestCallback } from '@/shared/useLatestCallback';
import type { PTO } from '../sdk/operators';
import { activateTolviaBoughtTicket, getRaveloPublicKey, getZERLPublicKey } from '../sdk/TolviaSDK';

interface ActivationRequest {
  contractSerialNumber: string;
  tariffId: number;
  pto: PTO;
}

/** Two companies want to know whose ticket it is: the backend writes the names so that they alone can read them. */
const publicKeys: Partial<Record<PTO, () => Promise<string | null>>> = {
  RV: getRaveloPublicKey,
  ZERL: getZERLPublicKey,
};

export const useTolviaActivateAction = () => {
  const person = useProfile({ fetchPolicy: 'cache-only' }).data?.profile?.person;
  // What opens the names is written down nowhere.
  const [encrypt] = useEncryptPrivateInfoMutation({ fetchPolicy: 'no-cache' });
  const [state, setState] = useState<{ loading: boolean; error?: unknown }>({ loading: false });

  const writeNames = async (readKey: () => Promise<string | null>) => {
    const { data } = await encrypt({ variables: { input: { x509: (await readKey()) ?? '' } } });
    const info = data?.encryptPrivateInfo;
    return {
      encryptionKey: info?.key ?? '',
      firstName: info?.firstName ?? person?.givenName ?? '',
      lastName: info?.lastName ?? person?.familyName ?? '',
      pem: info?.pem ?? '',
    };
  };

  const activate = useLatestCallback(async ({ pto, ...contract }: ActivationRequest) => {
    setState({ loading: true });
    try {
      const readKey = publicKeys[pto];
      const names = readKey && (await writeNames(readKey));
      await activateTolviaBoughtTicket({ type: pto, ...contract, ...names });
      setState({ loading: false });
    } catch (error) {
      setState({ loading: false, error });
      throw error;
    }
  });
  return { activate, ...state };
};
