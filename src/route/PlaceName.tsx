import type { TextProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { HighlightText } from '@/shared/HighlightText';
import { getFontFamily, getFontSizeAndLineHeight } from '@/shared/Text';

interface Props extends Pick<TextProps, 'numberOfLines'> {
  /** The part before the first comma is emphasised; the comma is removed. */
  name: string;
  /** The search text. */
  highlight?: string;
}

/** The name, followed by the traveller's own name if that is different. */
export const fullNameOf = ({ title, alias }: { title: string; alias?: string | null }) =>
  alias && alias !== title ? `${alias}, ${title}` : title;

export const PlaceName = ({ name, highlight = '', ...props }: Props) => {
  const theme = useTheme();
  const [first = '', ...rest] = name.split(',');
  const bold = { fontFamily: getFontFamily(theme, { bold: true }) };
  return (
    <HighlightText
      {...props}
      onlyFirstFragmentInBold
      showHighlightedAsBold
      text={first + rest.join(',')}
      bold={first}
      highlight={highlight.trim()}
      highlightColor={theme.font.highlightColor}
      boldStyle={bold}
      style={{
        fontFamily: getFontFamily(theme, { light: true }),
        ...getFontSizeAndLineHeight(theme, {}),
        lineHeight: 20,
      }}
    />
  );
};
