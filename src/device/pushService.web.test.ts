import { identifyContact, takeOff } from './pushService';

const mockPost = jest.fn<Promise<void>, [string, object]>(async () => undefined);
jest.mock('@/utils/postToCollector', () => ({
  postToCollector: (...given: [string, object]) => mockPost(...given),
}));

test('tells the service who is signed in, though the start knew it first', () => {
  identifyContact('ann');
  expect(mockPost).not.toHaveBeenCalled();
  takeOff({ appKey: 'local' } as never);
  expect(mockPost.mock.calls).toEqual([
    ['push', expect.objectContaining({ call: 'identifyContact', userId: 'ann' })],
  ]);
});
