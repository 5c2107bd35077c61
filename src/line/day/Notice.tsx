import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Picture } from '@/shared/Picture';
import { Text } from '@/shared/Text';

interface Props {
  picture: 'sleepingBus' | 'puzzledBus';
  title: string;
  texts: string[];
  /** What one can do about it. */
  children?: ReactNode;
}

/** On a wide screen words and buttons keep a readable width. */
export const column = { width: '100%', maxWidth: 576, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  content: {
    ...column,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
  },
  picture: { width: 128, height: 128 },
  text: { textAlign: 'center' },
});

/** Stands in the place of a timetable that has nothing to show. */
export const Notice = ({ picture, title, texts, children }: Props) => (
  <ScrollView contentContainerStyle={styles.content}>
    <Picture name={picture} style={styles.picture} />
    <Text bold large style={styles.text}>
      {title}
    </Text>
    {texts.map(text => (
      <Text key={text} light style={styles.text}>
        {text}
      </Text>
    ))}
    {children}
  </ScrollView>
);
