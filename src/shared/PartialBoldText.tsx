import { useMemo } from 'react';
import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native';
import { faceOnly, Text, type TextProps } from './Text';

interface Props extends Omit<TextProps, 'style'> {
  /** Text between pairs of "**" is bold. */
  content?: string | null;
  style?: StyleProp<TextStyle>;
}

export const PartialBoldText = ({ content, style, light, ...props }: Props) => {
  const pieces = useMemo(() => (content ?? '').split('**'), [content]);
  return (
    <NativeText style={style}>
      {pieces.map((piece, index) => {
        const isBold = index % 2 === 1;
        return (
          <Text key={index} {...props} bold={isBold} light={light && !isBold} style={faceOnly}>
            {piece}
          </Text>
        );
      })}
    </NativeText>
  );
};
