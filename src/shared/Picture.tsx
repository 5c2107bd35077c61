import { lazy, Suspense, type ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/** Each picture is fetched when it is first shown. */
const pictures = {
  welcome: lazy(async () => ({ default: (await import('./pictures/Welcome')).Welcome })),
} satisfies Record<string, ComponentType>;

interface Props extends ViewProps {
  name: keyof typeof pictures;
}

/** Fills its box; the style gives the size. Pictures only decorate, so screen readers pass them over. */
export const Picture = ({ name, ...props }: Props) => {
  const Drawing = pictures[name];
  return (
    <View {...props}>
      <Suspense fallback={null}>
        <Drawing />
      </Suspense>
    </View>
  );
};
