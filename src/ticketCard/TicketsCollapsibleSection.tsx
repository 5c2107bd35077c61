import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Section } from '@/shared/Section';
import { TicketSkeleton } from './TicketSkeleton';

interface Props {
  title: string;
  count?: number;
  highlightCountValueIfPositive?: boolean;
  /** Every change opens or closes the section; between changes the traveller controls it. */
  expanded?: boolean;
  /** Also called with the initial state. */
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

/** A collapsible group of tickets with a title. */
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
