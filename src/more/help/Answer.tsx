import { Platform, View } from 'react-native';
import type { FAQMessage } from '@/content/contentfulApi';
import { asOneElement } from '@/shared/accessibilityProps';
import { PlainCard } from '@/shared/Card';
import { Markdown } from '@/shared/Markdown';
import { plainText } from '@/shared/plainText';
import { Text } from '@/shared/Text';
import { getPropertyForLanguage } from '@/utils/translate';

/** On phones the whole text is one element for screen readers; in a browser the links must stay reachable. */
const readAsOne = (text: string) => (Platform.OS === 'web' ? {} : asOneElement(plainText(text)));

export const Answer = ({ item }: { item: FAQMessage }) => {
  const description = getPropertyForLanguage(item.description);
  return (
    <PlainCard>
      <Text large bold accessibilityRole="header">
        {getPropertyForLanguage(item.title)}
      </Text>
      <View {...readAsOne(description)}>
        <Markdown content={description} />
      </View>
    </PlainCard>
  );
};
