import { useMemo } from 'react';
import type { TextStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { parseBlocks } from './markdown/blocks';
import { BlockViews } from './markdown/BlockViews';
import type { ElementStyles } from './markdown/SpanText';
import { openInAppBrowser } from './openInAppBrowser';
import {
  faceOnly,
  getColor,
  getFontFamily,
  getFontSizeAndLineHeight,
  type SizeProps,
  type WeightProps,
} from './Text';
import type { Theme, ThemePath } from './theme';

interface Props extends WeightProps, SizeProps {
  content: string;
  color?: ThemePath;
  fontSize?: number;
  paragraphMargin?: number;
  /** Plain text styles apply to the body; a style under an element's name ("link") replaces that element's style. */
  style?: TextStyle | ElementStyles;
}

const baseStyles = (theme: Theme): ElementStyles => {
  const { bold } = theme.font.family;
  const heading = { fontFamily: bold, ...faceOnly, marginTop: 16, marginBottom: 4 };
  const code = { backgroundColor: theme.statusBadge.neutral, borderRadius: 4 };
  return {
    heading1: { ...heading, fontSize: 24, lineHeight: 29 },
    heading2: { ...heading, fontSize: 21, lineHeight: 25 },
    heading3: { ...heading, fontSize: 18, lineHeight: 22 },
    heading4: heading,
    heading5: heading,
    heading6: heading,
    em: { fontStyle: 'italic' },
    s: { textDecorationLine: 'line-through' },
    link: { color: theme.interaction },
    bullet_list: { marginTop: -8 },
    ordered_list: { marginTop: -8 },
    list_item: { marginTop: 8 },
    bullet_list_icon: { width: 20 },
    ordered_list_icon: { minWidth: 24 },
    bullet_list_content: { gap: 8 },
    ordered_list_content: { gap: 8 },
    blockquote: { paddingLeft: 12, borderLeftWidth: 4, borderLeftColor: theme.separator },
    code_inline: code,
    code_block: { ...code, padding: 8 },
    hr: { height: 1, marginVertical: 16, backgroundColor: theme.separator },
    image: { width: '100%', height: 180 },
  };
};

const plainEntries = (style: object = {}) =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => typeof value !== 'object'));

export const Markdown = ({ content, fontSize, paragraphMargin = 10, style, ...props }: Props) => {
  const theme = useTheme();
  const blocks = useMemo(() => parseBlocks(content.split(/\r?\n/)), [content]);
  const size = getFontSizeAndLineHeight(theme, props);
  const styles = {
    ...baseStyles(theme),
    body: {
      color: getColor(theme, props),
      fontFamily: getFontFamily(theme, props),
      ...faceOnly,
      ...size,
      fontSize: fontSize ?? size.fontSize,
      ...plainEntries(style),
    },
    strong: { fontFamily: theme.font.family.bold, ...faceOnly },
    paragraph: { marginTop: paragraphMargin, marginBottom: paragraphMargin },
    ...style,
  } as ElementStyles;
  return <BlockViews blocks={blocks} look={{ styles, openLink: openInAppBrowser }} />;
};
