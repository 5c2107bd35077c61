import { getExtraHeaders } from '@/backend/apollo';
import { bffBaseHeaders, getBFFBaseURL } from '@/backend/bffBaseUrl';
import { getAuth0Config, getConfig } from '@/config/remoteConfig';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { getState } from '@/store/storeRef';
import { HttpError, request } from '@/utils/http';
import { getAuth0Instance } from './getAuth0Instance';
import { readAnswer, reasonOf, tokensFrom, type Tokens } from './tokens';

const TIMEOUT = 20_000;

export const refreshWithSDK = async (refreshToken: string): Promise<Tokens> => {
  const provider = await getAuth0Instance();
  return provider.refreshToken(refreshToken, getAuth0Config(getConfig()).scope);
};

export const refreshWithBFF = async (refreshToken: string): Promise<Tokens> => {
  const { clientId, scope, domain } = getAuth0Config(getConfig());
  const { status, text } = await request(`${getBFFBaseURL()}/auth0/refresh`, {
    method: 'POST',
    headers: { ...getExtraHeaders(), ...bffBaseHeaders, 'Content-Type': 'application/json' },
    body: JSON.stringify({ refreshToken, clientId, scope, domain }),
    timeout: TIMEOUT,
    answersRefusals: true,
  });
  const answer = readAnswer(text);
  if (status >= 400) throw new HttpError(reasonOf(status, answer), { status });
  return tokensFrom(answer);
};

export const refresh = (refreshToken: string) =>
  isFeatureEnabledLegacy('bff_token_refresh')(getState())
    ? refreshWithBFF(refreshToken)
    : refreshWithSDK(refreshToken);
