import { useState } from 'react';

/**
 * Keeps the last answer while the same question is asked again, and when that fails. For another question it starts
 * empty.
 */
export const useLastAnswer = <Answer>(question: string, answer?: Answer) => {
  const [last, setLast] = useState({ question, answer });
  const isNewer = answer !== undefined && answer !== last.answer;
  if (last.question === question && !isNewer) return last.answer;
  setLast({ question, answer });
  return answer;
};
