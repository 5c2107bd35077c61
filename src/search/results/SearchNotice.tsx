import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/shared/Picture';
import { Text } from '@/shared/Text';

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 16, paddingTop: 24 },
  picture: { width: 128, height: 128 },
  text: { maxWidth: 400, textAlign: 'center' },
});

interface Props {
  text: string;
  picture?: 'happyBus' | 'puzzledBus' | 'sleepingBus';
  children?: ReactNode;
}

/** Shown instead of results. */
export const SearchNotice = ({ text, picture, children }: Props) => (
  <View style={styles.notice}>
    {picture && <Picture name={picture} style={styles.picture} />}
    <Text large style={styles.text}>
      {text}
    </Text>
    {children}
  </View>
);
