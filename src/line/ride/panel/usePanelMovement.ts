import { useCallback, useEffect, useRef, useState } from 'react';

/** In milliseconds: how long the panel moves after it was released. */
const SETTLING = 500;

/** Whether the panel is moving, as reported to `followDrag`. */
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
