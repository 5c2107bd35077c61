import type { ReactNode } from 'react';
import { Section } from '@/shared/Section';
import { t, type TextKey } from '@/utils/translate';

interface Props<Change> {
  title: TextKey;
  /** The screen reader's hints for the closed and the open list. */
  hints: [show: TextKey, hide: TextKey];
  changes?: Change[] | null;
  children: (change: Change, isLast: boolean) => ReactNode;
}

/** A collapsible list of changes; nothing if it is empty. */
export const ChangeList = <Change,>({ title, hints, changes, children }: Props<Change>) =>
  !!changes?.length && (
    <Section
      showHeaderAsCard
      expanded
      title={t(title)}
      accessibilityLabel={t(title)}
      accessibilityHint={t(hints[0])}
      accessibilityHintExpanded={t(hints[1])}
      containerStyle={{ marginBottom: 16 }}
    >
      {changes.map((change, index) => children(change, index === changes.length - 1))}
    </Section>
  );
