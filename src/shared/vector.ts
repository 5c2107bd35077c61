/** The SVG elements that icons and pictures use. */
export { Circle, G, Line, Path, Rect, Svg } from 'react-native-svg';
