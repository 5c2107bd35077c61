import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';
import { useTheme } from 'styled-components/native';

interface Props extends Omit<ImageProps, 'source'> {
  /** A picture file of the app: its own size gives the proportions. */
  source?: ImageSourcePropType;
  darkSource?: ImageSourcePropType;
  fixedWidth?: number;
  /** Counts when no width is given. */
  fixedHeight?: number;
}

// In the browser the bundler hands out a picture with its size; on phones the toolkit has to be asked.
const naturalSize = (source: ImageSourcePropType): { width?: number; height?: number } =>
  typeof source === 'number' ? Image.resolveAssetSource(source) : [source].flat()[0]!;

const sizeOf = ({ source, fixedWidth, fixedHeight }: Props) => {
  const { width, height } = source ? naturalSize(source) : {};
  if (!width || !height) return undefined;
  if (fixedWidth) return { width: fixedWidth, height: (height * fixedWidth) / width };
  return fixedHeight ? { width: (width * fixedHeight) / height, height: fixedHeight } : undefined;
};

/** A picture at a fixed width or height; the other side follows. */
export const ResizableImage = ({ source, darkSource, fixedWidth, fixedHeight, style, ...props }: Props) => {
  const isDark = useTheme().name === 'dark';
  const size = sizeOf({ source, fixedWidth, fixedHeight });
  if (!size) return null;
  return <Image {...props} source={(isDark && darkSource) || source} style={[style, size]} />;
};
