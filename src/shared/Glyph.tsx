import { View, type ViewProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Path, Svg } from './vector';

interface GlyphProps extends ViewProps {
  /** The name of an outline in `./glyphs`. */
  name: string;
  size?: number;
  color?: string;
}

/** An icon that only one component uses. */
export const Glyph = ({ name, size = 24, color, style, ...props }: GlyphProps) => {
  const theme = useTheme();
  return (
    <View {...props} style={[{ width: size, height: size }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 24 24" aria-hidden>
        <Path d={name} fill={color ?? theme.font.defaultColor} />
      </Svg>
    </View>
  );
};
