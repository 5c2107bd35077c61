import type { ReactNode } from 'react';
import { Image, Text, type ImageStyle, type TextStyle } from 'react-native';
import { isOpenable } from '../openInAppBrowser';
import { useLink } from '../useLink';
import type { Span } from './spans';

/** Styles by name of the element. */
export type ElementStyles = Partial<Record<string, TextStyle>>;

export interface Look {
  styles: ElementStyles;
  openLink: (address: string) => void;
}

/** The content service gives image addresses without a scheme. */
const withScheme = (address: string) => (address.startsWith('//') ? `https:${address}` : address);

/** Not all travellers can see the link's colour. */
const underlined: TextStyle = { textDecorationLine: 'underline' };

const Link = ({ address, look, children }: { address: string; look: Look; children: ReactNode }) => (
  <Text {...useLink(address, () => look.openLink(address))} style={[underlined, look.styles.link]}>
    {children}
  </Text>
);

const SpanElement = ({ span, look }: { span: Exclude<Span, string>; look: Look }) => {
  const style = look.styles[span.type];
  switch (span.type) {
    case 'code_inline':
      return <Text style={style}>{span.text}</Text>;
    case 'image': {
      const source = { uri: withScheme(span.address) };
      return <Image source={source} accessibilityLabel={span.label} style={style as ImageStyle} />;
    }
    case 'link':
      if (!isOpenable(span.address)) return <SpanText spans={span.spans} look={look} />;
      return (
        <Link address={span.address} look={look}>
          <SpanText spans={span.spans} look={look} />
        </Link>
      );
    default:
      return (
        <Text style={style}>
          <SpanText spans={span.spans} look={look} />
        </Text>
      );
  }
};

export const SpanText = ({ spans, look }: { spans: Span[]; look: Look }) =>
  spans.map((span, key) =>
    typeof span === 'string' ? span : <SpanElement key={key} span={span} look={look} />,
  );
