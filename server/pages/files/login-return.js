// The window that opened the login reads this page's address; whoever cannot, hears it on the channel.
const channel = new BroadcastChannel('login');
// oxlint-disable-next-line unicorn/require-post-message-target-origin -- a channel takes none
channel.postMessage(location.href);
setTimeout(() => window.close(), 1500);
