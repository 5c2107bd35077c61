import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Loop } from './Loop';

/** Only views without children are painted; others just position them. */
const paint = (children: ReactNode, backgroundColor: string): ReactNode =>
  Children.map(children, child => {
    if (!isValidElement(child)) return child;
    const view = child as ReactElement<ViewProps>;
    const inner = view.props.children;
    if (inner) return cloneElement(view, undefined, paint(inner, backgroundColor));
    return cloneElement(view, { style: [{ backgroundColor }, view.props.style] });
  });

/** A loading placeholder that is described by plain views. */
export const SkeletonPlaceholder = ({ children }: { children: ReactNode }) => {
  const theme = useTheme();
  return (
    <Loop opacity={[1, 0.45]} duration={900} goesBack>
      {paint(children, theme.separator)}
    </Loop>
  );
};
