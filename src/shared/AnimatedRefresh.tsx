import { Refresh, type IconProps } from './icons';
import { Loop } from './Loop';
import { memoised } from './memoised';

/** A refresh icon that rotates while `loading`. */
export const AnimatedRefresh = memoised(({ loading, ...props }: IconProps & { loading: boolean }) => {
  const icon = <Refresh {...props} />;
  if (!loading) return icon;
  return (
    <Loop turn={[0, 180]} duration={400}>
      {icon}
    </Loop>
  );
});
