import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffectEvent, useLayoutEffect, useRef, type CSSProperties, type ReactNode } from 'react';
import { useTheme } from 'styled-components/native';

const DURATION = 200;

const fade: Keyframe[] = [{ opacity: 0 }, { opacity: 1 }];
const rise: Keyframe[] = [
  { opacity: 0, transform: 'translateY(8%)' },
  { opacity: 1, transform: 'none' },
];

/** In a browser a screen just stands there, unless its options ask for a movement. */
const entranceOf = ({ animation, presentation }: StackNavigationOptions) => {
  if (animation === 'fade') return fade;
  return animation === 'default' && presentation === 'modal' ? rise : undefined;
};

interface Props {
  options: StackNavigationOptions;
  isOnTop: boolean;
  /** The stack opened with it. */
  isThereAtFirst: boolean;
  children: ReactNode;
}

const look: CSSProperties = { position: 'absolute', inset: 0, flexDirection: 'column' };

/** One screen of a stack with its header. It keeps its state while others cover it. */
export const Card = ({ options, isOnTop, isThereAtFirst, children }: Props) => {
  const theme = useTheme();
  const card = useRef<HTMLDivElement>(null);
  const enter = useEffectEvent(() => {
    const entrance = !isThereAtFirst && entranceOf(options);
    if (entrance) card.current?.animate(entrance, { duration: DURATION, easing: 'ease-out' });
  });
  useLayoutEffect(() => enter(), []);

  return (
    <div
      ref={card}
      style={{ ...look, display: isOnTop ? 'flex' : 'none', backgroundColor: theme.screen.background }}
    >
      {children}
    </div>
  );
};
