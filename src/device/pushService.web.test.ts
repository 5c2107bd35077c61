import { identifyContact, takeOff } from './pushService';

const mockCollect = jest.fn<Promise<void>, [string, object]>(async () => undefined);
jest.mock('@/utils/collect', () => ({ collect: (...given: [string, object]) => mockCollect(...given) }));

test('tells the service who is signed in, though the start knew it first', () => {
  identifyContact('ann');
  expect(mockCollect).not.toHaveBeenCalled();
  takeOff({ appKey: 'local' } as never);
  expect(mockCollect.mock.calls).toEqual([
    ['push', expect.objectContaining({ call: 'identifyContact', userId: 'ann' })],
  ]);
});
