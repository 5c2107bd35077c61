import type { ReactNode, Ref } from 'react';
import { ScrollView } from 'react-native';
import { useTheme } from 'styled-components/native';
import { RefreshControlAsync } from '@/shared/RefreshControlAsync';
import { columnWith } from '@/shared/styleUtil';
import { t } from '@/utils/translate';

interface Props {
  ref?: Ref<ScrollView>;
  /** Without it there is no pull to refresh. */
  onRefresh?: () => unknown;
  children: ReactNode;
}

/** The scroll view of both lists on the tab. */
export const TabScroll = ({ ref, onRefresh, children }: Props) => {
  const { text } = useTheme().refreshControl;
  const control = onRefresh && (
    <RefreshControlAsync
      title={t('pull_to_refresh')}
      titleColor={text}
      tintColor={text}
      onRefresh={onRefresh}
    />
  );
  return (
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      refreshControl={control}
      contentContainerStyle={[columnWith(24), { flexGrow: 1, paddingVertical: 16 }]}
    >
      {children}
    </ScrollView>
  );
};
