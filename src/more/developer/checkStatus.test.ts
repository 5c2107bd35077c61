import { describeFailure } from './checkStatus';

test('a failure tells neither the key nor the address that carries it', () => {
  const error = new Error('https://bff.example/status?key=ABCDEFGHIJ did not answer (ABCDEFGHIJ)');
  const text = describeFailure(Object.assign(error, { response: { status: 503 } }), 'ABCDEFGHIJ');
  expect(text).toContain('503');
  expect(text).not.toMatch(/ABCDEFGHIJ|bff\.example/);
});
