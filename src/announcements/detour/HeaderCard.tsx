import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Detour, DetourV2 } from '@/backend/graphqlOperations';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { asOneElement } from '@/shared/accessibilityProps';
import { getHeaderAccessibilityLabel } from './getHeaderAccessibilityLabel';

const Card = styled.View`
  margin: 16px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** The title and the dates of a detour. Screen readers start with it. */
export const HeaderCard = ({ detour, children }: { detour: Detour | DetourV2; children: ReactNode }) => (
  <AccessibilityFocuser>
    <Card {...asOneElement(getHeaderAccessibilityLabel(detour))}>{children}</Card>
  </AccessibilityFocuser>
);
