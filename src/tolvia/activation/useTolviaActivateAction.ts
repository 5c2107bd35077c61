import { useState } from 'react';
import { useEncryptPrivateInfoMutation } from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { tellOverdue } from '@/transactions/question';
import { transact, type Sending } from '@/transactions/transact';
import type { PTO } from '../sdk/operators';
import {
  activateTolviaBoughtTicket,
  getRaveloPublicKey,
  getZERLPublicKey,
  isZoneError,
} from '../sdk/TolviaSDK';
import { lookUpValidation } from './validations';

interface ActivationRequest {
  contractSerialNumber: string;
  tariffId: number;
  pto: PTO;
  /**
   * Called when the partner's software has finished, successfully or not. The result may still have to be verified.
   */
  onAnswer?: () => void;
}

/** These operators need the traveller's name: the backend encrypts it with their public key. */
const publicKeys: Partial<Record<PTO, () => Promise<string | null>>> = {
  RV: getRaveloPublicKey,
  ZERL: getZERLPublicKey,
};

export const useTolviaActivateAction = () => {
  const person = useProfile({ fetchPolicy: 'cache-only' }).data?.profile?.person;
  // Not cached, since the answer contains the key to the names.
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

  const validate = async ({ pto, onAnswer, ...contract }: ActivationRequest, { begin, refuse }: Sending) => {
    const readKey = publicKeys[pto];
    const names = readKey && (await writeNames(readKey));
    // With this operator nothing is used up before the vehicle's code is scanned, and the traveller may close the
    // scanner and try again.
    if (pto !== 'WOV') begin({});
    try {
      await activateTolviaBoughtTicket({ type: pto, ...contract, ...names }).finally(onAnswer);
    } catch (error) {
      begin({});
      const isActive = !isZoneError(error) && (await lookUpValidation(contract.contractSerialNumber, pto));
      if (isActive) return;
      if (isActive === false) refuse();
      throw error;
    }
  };

  const activate = useLatestCallback(async (request: ActivationRequest) => {
    setState({ loading: true });
    try {
      const validation = { kind: 'jointValidation', thing: request.contractSerialNumber } as const;
      const { is } = await transact(validation, sending => validate(request, sending));
      if (is === 'unknown') tellOverdue({ ...validation, at: Date.now() });
      setState({ loading: false });
    } catch (error) {
      setState({ loading: false, error });
      throw error;
    }
  });
  return { activate, ...state };
};
