import { Text, View } from 'react-native';
import type { Block } from './blocks';
import { SpanText, type Look } from './SpanText';

type List = Extract<Block, { items: Block[][] }>;

/** List items have their own spacing, so paragraphs in them have none. */
const inList = (look: Look): Look => ({ ...look, styles: { ...look.styles, paragraph: undefined } });

const ListView = ({ list, look }: { list: List; look: Look }) =>
  list.items.map((blocks, index) => (
    <View key={index} style={[{ flexDirection: 'row' }, look.styles.list_item]}>
      <Text style={[look.styles.body, look.styles[`${list.type}_icon`]]}>
        {list.type === 'ordered_list' ? `${list.first + index}.` : '•'}
      </Text>
      <View style={[{ flex: 1 }, look.styles[`${list.type}_content`]]}>
        <BlockViews blocks={blocks} look={inList(look)} />
      </View>
    </View>
  ));

const BlockView = ({ block, look }: { block: Block; look: Look }) => {
  const { styles } = look;
  const style = styles[block.type === 'heading' ? `heading${block.level}` : block.type];
  switch (block.type) {
    case 'heading':
    case 'paragraph':
      return (
        <Text
          accessibilityRole={block.type === 'heading' ? 'header' : undefined}
          aria-level={block.type === 'heading' ? Math.min(block.level + 1, 6) : undefined}
          maxFontSizeMultiplier={2.5}
          style={[styles.body, style]}
        >
          <SpanText spans={block.spans} look={look} />
        </Text>
      );
    case 'code_block':
      return <Text style={[styles.body, style]}>{block.text}</Text>;
    case 'bullet_list':
    case 'ordered_list':
      return (
        <View style={style}>
          <ListView list={block} look={look} />
        </View>
      );
    case 'blockquote':
      return (
        <View style={style}>
          <BlockViews blocks={block.blocks} look={look} />
        </View>
      );
    case 'hr':
      return <View style={style} />;
  }
};

export const BlockViews = ({ blocks, look }: { blocks: Block[]; look: Look }) =>
  blocks.map((block, key) => <BlockView key={key} block={block} look={look} />);
