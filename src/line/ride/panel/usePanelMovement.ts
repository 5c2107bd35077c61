import { useCallback, useEffect, useRef, useState } from 'react';

/** How long the panel goes on moving after a finger has let go of it. */
const SETTLING = 500;

/** Whether the panel is on its way to another height, told by `followDrag`. */
export const usePanelMovement = () => {
  const [isMoving, setMoving] = useState(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);
  const followDrag = useCallback((isDragged: boolean) => {
    clearTimeout(settling.current);
    if (isDragged) setMoving(true);
    else settling.current = setTimeout(() => setMoving(false), SETTLING);
  }, []);
  return { isMoving, followDrag };
};
