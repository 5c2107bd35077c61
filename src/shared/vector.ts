/** The few shapes that icons and pictures are drawn with. */
export { Circle, Ellipse, G, Line, Path, Rect, Svg } from 'react-native-svg';
