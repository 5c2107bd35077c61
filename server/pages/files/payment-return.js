// The payment sheet waits for this, in the page around or in the one that opened this.
// oxlint-disable-next-line unicorn/require-post-message-target-origin -- a channel takes none
new BroadcastChannel('payment').postMessage(location.pathname.split('/').at(-1));
setTimeout(() => window.close(), 500);
