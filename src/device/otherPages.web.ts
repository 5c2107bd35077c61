const channels = new Map<string, BroadcastChannel>();

/** One channel per subject: messages on a second one would also reach the page that sent them. */
const channelOf = (subject: string) => {
  const channel = channels.get(subject) ?? new BroadcastChannel(`pages/${subject}`);
  channels.set(subject, channel);
  return channel;
};

export const tellOtherPages = (subject: string, news?: string) => {
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a channel never leaves this site
  channelOf(subject).postMessage(news);
};

export const onOtherPage = (subject: string, listener: (news?: string) => void) => {
  const channel = channelOf(subject);
  const hear = ({ data }: MessageEvent<string | undefined>) => listener(data);
  channel.addEventListener('message', hear);
  return () => channel.removeEventListener('message', hear);
};

export const reloadPage = () => window.location.reload();
