import type { Ref } from 'react';
import { View } from 'react-native';
import { t } from '@/utils/translate';
import { Search } from './moreIcons';
import { columnWith } from './styleUtil';
import { TextInput, type TextInputCommands } from './TextInput';

interface Props {
  ref?: Ref<TextInputCommands>;
  searchQuery: string;
  setSearchQuery: (query: string) => void;
  placeholder: string;
  accessibilityLabel: string;
  accessibilityHint?: string;
  autoFocus?: boolean;
}

/** The search field above a list. */
export const AddFavoriteSearchbox = ({
  ref,
  searchQuery,
  setSearchQuery,
  autoFocus = true,
  ...words
}: Props) => (
  <View style={[columnWith(24), { padding: 24 }]}>
    <TextInput
      ref={ref}
      {...words}
      useDefaultStyle
      showClearButton
      icon={<Search large />}
      // oxlint-disable-next-line jsx-a11y/no-autofocus -- for screens that are opened to type
      autoFocus={autoFocus}
      autoCorrect={false}
      returnKeyType="search"
      returnKeyLabel={t('search')}
      value={searchQuery}
      onChangeText={setSearchQuery}
    />
  </View>
);
