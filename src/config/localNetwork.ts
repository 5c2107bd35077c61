export { localOrigin } from '@/utils/localOrigin';

/** Ids that the app and the local network share. They are no secrets. */
export const localIds = {
  loginClient: 'ravelolocalnetworkravelolocalnet',
  preferenceCentre: '5b0d7f0e-6f5e-4f0e-9c1b-3d1a52c40001',
  consents: {
    travelInformation: '5b0d7f0e-6f5e-4f0e-9c1b-3d1a52c40011',
    notifications: '5b0d7f0e-6f5e-4f0e-9c1b-3d1a52c40012',
    analytics: '5b0d7f0e-6f5e-4f0e-9c1b-3d1a52c40013',
    location: '5b0d7f0e-6f5e-4f0e-9c1b-3d1a52c40014',
    offers: '5b0d7f0e-6f5e-4f0e-9c1b-3d1a52c40015',
  },
} as const;
