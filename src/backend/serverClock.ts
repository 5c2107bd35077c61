let ahead = 0;

/** The server's time; the phone's own until there was an answer with a time, which browsers hide from other origins. */
export const serverNow = () => Date.now() + ahead;

export const fetchWithTime: typeof fetch = async (...request) => {
  const answer = await fetch(...request);
  const time = Date.parse(answer.headers.get('date') ?? '');
  if (time) ahead = time - Date.now();
  return answer;
};
