import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';
import { useTheme } from 'styled-components/native';

interface Props extends Omit<ImageProps, 'source'> {
  /** An image file of the app, whose size gives the aspect ratio. */
  source?: ImageSourcePropType;
  darkSource?: ImageSourcePropType;
  fixedWidth?: number;
  /** Only used without `fixedWidth`. */
  fixedHeight?: number;
}

// In a browser the imported image contains its size; on phones React Native knows it.
const naturalSize = (source: ImageSourcePropType): { width?: number; height?: number } =>
  typeof source === 'number' ? Image.resolveAssetSource(source) : [source].flat()[0]!;

const sizeOf = ({ source, fixedWidth, fixedHeight }: Props) => {
  const { width, height } = source ? naturalSize(source) : {};
  if (!width || !height) return undefined;
  if (fixedWidth) return { width: fixedWidth, height: (height * fixedWidth) / width };
  return fixedHeight ? { width: (width * fixedHeight) / height, height: fixedHeight } : undefined;
};

/** An image with a fixed width or height and its original aspect ratio. */
export const ResizableImage = ({ source, darkSource, fixedWidth, fixedHeight, style, ...props }: Props) => {
  const isDark = useTheme().name === 'dark';
  const size = sizeOf({ source, fixedWidth, fixedHeight });
  if (!size) return null;
  return <Image {...props} source={(isDark && darkSource) || source} style={[style, size]} />;
};
