import { useMemo } from 'react';
import { View, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { splitFragments } from './parts/highlightFragments';
import { faceOnly, Text } from './Text';

type Passed =
  | 'numberOfLines'
  | 'ellipsizeMode'
  | 'accessible'
  | 'accessibilityRole'
  | 'accessibilityState'
  | 'accessibilityLabel'
  | 'accessibilityHint';

interface Props extends Pick<TextProps, Passed> {
  text?: string;
  highlight?: string;
  bold?: string;
  highlightColor?: string;
  style?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
  boldStyle?: StyleProp<TextStyle>;
  showHighlightedAsBold?: boolean;
  onlyFirstFragmentInBold?: boolean;
}

/** Highlights every occurrence of the search text. */
export const HighlightText = ({
  text = '',
  highlight,
  bold,
  highlightColor,
  style,
  highlightStyle,
  boldStyle,
  showHighlightedAsBold = false,
  onlyFirstFragmentInBold = false,
  ...props
}: Props) => {
  const fragments = useMemo(
    () => splitFragments(text, { bold, highlight, onlyFirstFragmentInBold }),
    [text, bold, highlight, onlyFirstFragmentInBold],
  );
  return (
    <View accessible={false} style={{ flex: 1, flexDirection: 'row', alignItems: 'center' }}>
      <Text {...props} style={[{ flex: 1 }, style]}>
        {fragments.map(({ text: piece, isBold, isHighlighted }, index) =>
          isBold || isHighlighted ? (
            <Text
              key={index}
              ellipsizeMode={props.ellipsizeMode}
              style={[
                style,
                faceOnly,
                (isBold || showHighlightedAsBold) && boldStyle,
                isHighlighted && [highlightStyle, highlightColor ? { color: highlightColor } : undefined],
              ]}
            >
              {piece}
            </Text>
          ) : (
            piece
          ),
        )}
      </Text>
    </View>
  );
};
