import type { ReactNode } from 'react';
import { Section } from '@/shared/Section';
import { t, type TextKey } from '@/utils/translate';

interface Props<Change> {
  title: TextKey;
  /** Spoken while it is closed, and while it is open. */
  hints: [show: TextKey, hide: TextKey];
  changes?: Change[] | null;
  children: (change: Change, isLast: boolean) => ReactNode;
}

/** What comes or goes, below a title; nothing when there is none. */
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
