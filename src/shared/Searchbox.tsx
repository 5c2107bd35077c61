import { useImperativeHandle, useRef, useState, type Ref, type RefObject } from 'react';
import { View } from 'react-native';
import { isWalkingByKey } from '@/device/keyboard';
import { createStyleSheetHook } from './createStyleSheetHook';
import { ArrowLeft, Search } from './moreIcons';
import { SafeTouchable } from './SafeTouchable';
import { TextInput, type TextInputCommands } from './TextInput';
import { t } from '@/utils/translate';

export interface SearchboxCommands extends Pick<TextInputCommands, 'focus' | 'blur'> {
  inputRef: RefObject<View | null>;
}

interface Props {
  ref?: Ref<SearchboxCommands>;
  query: string;
  setQuery: (query: string) => void;
  placeholder?: string;
  /** Needed if something else than stops and lines is searched. */
  accessibilityLabel?: string;
  autoFocus?: boolean;
  alwaysShowBackButton?: boolean;
  onFocus?: () => void;
  onBack?: () => void;
  /** Whether the screen shows results; the field closes when they are hidden. */
  showResults?: boolean;
}

const useStyles = createStyleSheetHook('searchbox', ({ card }) => ({
  box: {
    minHeight: 52,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: card.background,
    boxShadow: '0px 2px 12px rgba(0, 0, 0, 0.12)',
  },
  afterBack: { paddingLeft: 4 },
  back: { width: 44, height: 52, alignItems: 'center', justifyContent: 'center' },
  input: { height: 52 },
}));

/** A search field that expands while it is used. */
export const Searchbox = ({
  ref,
  query,
  setQuery,
  placeholder,
  accessibilityLabel = t('acc_search_input_label'),
  autoFocus,
  alwaysShowBackButton = false,
  onFocus,
  onBack,
  showResults = false,
}: Props) => {
  const styles = useStyles();
  const input = useRef<TextInputCommands>(null);
  const inputRef = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [hadResults, setHadResults] = useState(showResults);
  if (hadResults !== showResults) {
    setHadResults(showResults);
    if (!showResults) setOpen(false);
  }

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    inputRef,
  }));

  const open = () => {
    setOpen(true);
    onFocus?.();
  };
  const leave = () => {
    setOpen(false);
    onBack?.();
    input.current?.blur();
    setQuery('');
  };
  const hasBack = isOpen || alwaysShowBackButton;

  const back = (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t('acc_navigation_back_label')}
      accessibilityHint={t('acc_navigation_back_hint')}
      onPress={leave}
      style={styles.back}
    >
      <ArrowLeft large />
    </SafeTouchable>
  );

  return (
    <View ref={inputRef}>
      <TextInput
        ref={input}
        icon={
          <>
            {hasBack && back}
            <Search large />
          </>
        }
        accessibilityLabel={accessibilityLabel}
        placeholder={placeholder}
        value={query}
        onChangeText={text => {
          if (!isOpen) open();
          setQuery(text);
        }}
        // With the Tab key the field can be passed without opening it.
        onFocus={() => !isWalkingByKey() && open()}
        onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && leave()}
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- for screens that are opened to type
        autoFocus={autoFocus}
        autoCorrect={false}
        returnKeyType="search"
        returnKeyLabel={t('search')}
        showClearButton={isOpen}
        containerStyle={[styles.box, hasBack && styles.afterBack]}
        inputStyle={styles.input}
      />
    </View>
  );
};
