import { handleScriptErrors } from './scriptErrors';

test.each([
  [`${location.origin}/assets/start-app-1a2b.js`, true],
  ['chrome-extension://abcdef/content.js', false],
  // An inline script.
  [`${location.origin}/stop/303011`, false],
  ['', false],
])('an error in "%s" is fatal: %s', (filename, isFatal) => {
  const handler = jest.fn();
  handleScriptErrors(handler);
  const error = new Error('broken');
  window.dispatchEvent(new ErrorEvent('error', { error, filename }));
  expect(handler).toHaveBeenCalledWith(error, isFatal);
});
