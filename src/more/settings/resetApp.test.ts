import { setStore } from '@/store/storeRef';
import { resetApp } from './resetApp';

const mockSteps: string[] = [];
jest.mock('@/account/accountApi', () => ({ logout: async () => {}, untilRevoked: async () => {} }));
jest.mock('@/backend/apollo', () => ({ resetAppolloClient: async () => {} }));
jest.mock('@/device/pushService', () => ({
  disableFeatures: async (features: string[]) => void mockSteps.push(...features),
}));
jest.mock('@/device/updates', () => ({ restart: async () => void mockSteps.push('restart') }));

test('after a reset the push service sends nothing more', async () => {
  jest.useFakeTimers();
  setStore({ dispatch: () => undefined } as never);
  await resetApp();
  expect(mockSteps).toEqual(['push', 'message_center', 'analytics', 'restart']);
});
