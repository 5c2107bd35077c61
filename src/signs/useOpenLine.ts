import { useCallback } from 'react';
import type { Line } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { goToLineScreen } from './goToLineScreen';

export const useOpenLine = () => {
  const navigate = useNavigate();
  return useCallback((line: Line) => goToLineScreen(line, navigate), [navigate]);
};

/** Opens the list of all lines of a stop. */
export const useOpenAllLines = () => {
  const navigate = useNavigate();
  return useCallback(
    (lines: Line[]) => navigate(Stacks.LINES_MODAL, { screen: Screens.LINES_MODAL, params: { lines } }),
    [navigate],
  );
};
