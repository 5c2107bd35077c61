import { useState } from 'react';

/**
 * What was shown stays until something newer is there: the last answer to a question, also while it is asked again and
 * when that fails. Another question begins with nothing.
 */
export const useLastAnswer = <Answer>(question: string, answer?: Answer) => {
  const [last, setLast] = useState({ question, answer });
  const isNewer = answer !== undefined && answer !== last.answer;
  if (last.question === question && !isNewer) return last.answer;
  setLast({ question, answer });
  return answer;
};
