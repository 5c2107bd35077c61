import type { TextProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { HighlightText } from '@/shared/HighlightText';
import { getFontFamily, getFontSizeAndLineHeight } from '@/shared/Text';

interface Props extends Pick<TextProps, 'numberOfLines'> {
  /** What comes before the first comma stands out; the comma itself isn't shown. */
  name: string;
  /** What was searched for. */
  highlight?: string;
}

/** What a place is called in full: with the traveller's own name for it, if that is another one. */
export const fullNameOf = ({ title, alias }: { title: string; alias?: string | null }) =>
  alias && alias !== title ? `${alias}, ${title}` : title;

/** The name of a place, as wide as its row allows. */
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
