import { TIMEOUT } from './links/timeoutLink';

let ahead = 0;
let lastAnswer: number | undefined;

/** The server's time; the phone's own until there was an answer with a time, which browsers hide from other origins. */
export const serverNow = () => Date.now() + ahead;

/** When the server gave its last answer, except for answers that were only read after the phone had slept. */
export const lastAnsweredAt = () => lastAnswer ?? Date.now();

export const fetchWithTime: typeof fetch = async (...request) => {
  const sentAt = Date.now();
  const answer = await fetch(...request);
  const now = Date.now();
  const time = Date.parse(answer.headers.get('date') ?? '');
  if (time && now - sentAt <= TIMEOUT) {
    ahead = time - now;
    lastAnswer = time;
  }
  return answer;
};
