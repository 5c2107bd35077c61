import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Section } from '@/shared/Section';
import { TicketSkeleton } from './TicketSkeleton';

interface Props {
  title: string;
  count?: number;
  highlightCountValueIfPositive?: boolean;
  /** Opens or closes the section whenever it changes; in between the traveller decides. */
  expanded?: boolean;
  /** Told every state, the first one included. */
  onExpandedChange?: (expanded: boolean) => void;
  loading?: boolean;
  showButtonWhileLoading?: boolean;
  accessibilityLabel?: string;
  accessibilityHintExpanded?: string;
  accessibilityHintCollapsed?: string;
  children?: ReactNode;
}

const Cards = styled.View`
  margin: 0 24px;
  gap: 16px;
`;

/** A titled group of tickets that opens and closes. */
export const TicketsCollapsibleSection = ({
  count,
  highlightCountValueIfPositive,
  loading = false,
  showButtonWhileLoading,
  accessibilityHintCollapsed,
  children,
  ...section
}: Props) => (
  <Section
    {...section}
    counter={count}
    highlightWhenCounterBiggerThan0={highlightCountValueIfPositive}
    accessibilityHint={accessibilityHintCollapsed}
  >
    <Cards>
      {loading
        ? [0, 1, 2].map(index => (
            <TicketSkeleton key={index} showButtonWhileLoading={showButtonWhileLoading} />
          ))
        : children}
    </Cards>
  </Section>
);
