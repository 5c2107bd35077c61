import { getExtraHeaders } from '@/backend/apollo';
import { bffBaseHeaders, getBFFBaseURL } from '@/backend/bffBaseUrl';
import { getAuth0Config, getConfig } from '@/config/remoteConfig';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { getState } from '@/store/holder';
import { request } from '@/utils/http';
import { getAuth0Instance } from './getAuth0Instance';
import { readAnswer, tokensFrom, type Tokens } from './tokens';

const TIMEOUT = 20_000;

export const refreshWithSDK = async (refreshToken: string): Promise<Tokens> => {
  const provider = await getAuth0Instance();
  return provider.refreshToken(refreshToken, getAuth0Config(getConfig()).scope);
};

export const refreshWithBFF = async (refreshToken: string): Promise<Tokens> => {
  const { clientId, scope, domain } = getAuth0Config(getConfig());
  const { text } = await request(`${getBFFBaseURL()}/auth0/refresh`, {
    method: 'POST',
    headers: { ...getExtraHeaders(), ...bffBaseHeaders, 'Content-Type': 'application/json' },
    body: JSON.stringify({ refreshToken, clientId, scope, domain }),
    timeout: TIMEOUT,
  });
  return tokensFrom(readAnswer(text));
};

export const refresh = (refreshToken: string) =>
  isFeatureEnabledLegacy('bff_token_refresh')(getState())
    ? refreshWithBFF(refreshToken)
    : refreshWithSDK(refreshToken);
