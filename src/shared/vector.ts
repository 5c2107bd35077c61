/** The SVG elements that icons and pictures use. */
export { Circle, Ellipse, G, Line, Path, Rect, Svg } from 'react-native-svg';
