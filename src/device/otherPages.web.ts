const open = () => new BroadcastChannel('pages');

export const broadcastLogin = (news?: string) => {
  const channel = open();
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a channel never leaves this site
  channel.postMessage(news);
  channel.close();
};

export const onOtherPage = (listener: (news?: string) => void) => {
  const channel = open();
  channel.addEventListener('message', ({ data }) => listener(data));
  return () => channel.close();
};

export const reloadPage = () => window.location.reload();
