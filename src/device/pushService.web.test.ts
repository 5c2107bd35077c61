import {
  addListener,
  enableFeatures,
  getMessages,
  identifyContact,
  markMessageRead,
  takeOff,
} from './pushService';

const mockPost = jest.fn<Promise<void>, [string, object]>(async () => undefined);
jest.mock('@/utils/postToCollector', () => ({
  postToCollector: (...given: [string, object]) => mockPost(...given),
}));

const mockRequest = jest.fn<Promise<{ text: string }>, unknown[]>(async () => ({ text: '[]' }));
jest.mock('@/utils/http', () => ({ request: (...given: unknown[]) => mockRequest(...given) }));
jest.mock('@/utils/localOrigin', () => ({ localOrigin: () => 'http://localhost' }));

test('tells the service who is signed in, though the start knew it first', () => {
  identifyContact('ann');
  expect(mockPost).not.toHaveBeenCalled();
  takeOff({ appKey: 'local' } as never);
  expect(mockPost.mock.calls).toEqual([
    ['push', expect.objectContaining({ call: 'identifyContact', userId: 'ann' })],
  ]);
});

test('whoever is told of changed messages gets them without another request', async () => {
  await enableFeatures(['message_center']);
  await getMessages();
  const told = [
    addListener('messageCenterUpdated', getMessages),
    addListener('messageCenterUpdated', getMessages),
  ];
  mockRequest.mockClear();
  await markMessageRead('1');
  await getMessages();
  expect(mockRequest.mock.calls.map(([address]) => String(address).replace(/.*messages/, ''))).toEqual([
    '/1/read',
    '',
    '',
  ]);
  told.forEach(stop => stop());
});
