import { boardingStep } from './boardingStep';

describe('the widget shows the next step', () => {
  const waiting = { loading: true };
  const lost = { loading: false, error: new Error('lost') };
  const cards = (...enabled: boolean[]) => ({
    loading: false,
    data: enabled.map(digitalTravelEnabled => ({ digitalTravelEnabled })),
  });
  const linked = { loading: false, data: { linkedPivexCardNumber: '1' } };
  const unlinked = { loading: false, data: {} };

  test.each([
    ['verify', false, waiting, waiting],
    ['loading', undefined, waiting, linked],
    ['link', true, cards(), linked],
    ['error', true, lost, linked],
    ['error', true, cards(true), lost],
    ['checkIn', true, { ...cards(false, true), loading: true }, linked],
    ['checkIn', undefined, cards(true), { ...linked, error: new Error('stale') }],
    ['activate', true, cards(false), linked],
    ['activate', true, cards(true), unlinked],
  ])('%s', (body, isEmailVerified, list, travelState) => {
    expect(boardingStep({ isEmailVerified, cards: list, travelState })).toBe(body);
  });
});
