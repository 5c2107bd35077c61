// The app reads this page's address from its window; where it can't, it gets the address by this channel.
const channel = new BroadcastChannel('login');
// oxlint-disable-next-line unicorn/require-post-message-target-origin -- a channel takes none
channel.postMessage(location.href);
setTimeout(() => window.close(), 1500);
