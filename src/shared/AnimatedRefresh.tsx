import { Refresh, type IconProps } from './icons';
import { Loop } from './Loop';
import { memoised } from './memoised';

/** Turns while something loads. */
export const AnimatedRefresh = memoised(({ loading, ...props }: IconProps & { loading: boolean }) => {
  const icon = <Refresh {...props} />;
  if (!loading) return icon;
  return (
    <Loop turn={[0, 180]} duration={400}>
      {icon}
    </Loop>
  );
});
