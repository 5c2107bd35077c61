// The payment sheet waits for this message, in the parent page or in the page that has opened this one.
// oxlint-disable-next-line unicorn/require-post-message-target-origin -- a channel takes none
new BroadcastChannel('payment').postMessage(location.pathname.split('/').at(-1));
setTimeout(() => window.close(), 500);
