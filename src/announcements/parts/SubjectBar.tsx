import { View } from 'react-native';
import styled from 'styled-components/native';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { columnWith } from '@/shared/styleUtil';
import { LineHeader } from '@/signs/LineHeader';
import type { Subject } from '../changes/kinds';
import { SimpleStopBar } from './SimpleStopBar';

const Ground = styled.View`
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.announcements.separator};
  background-color: ${({ theme }) => theme.card.background};
`;

/** The stop or line of the screen. Screen readers start with it. */
export const SubjectBar = ({ stop, line }: Subject) => (
  <Ground>
    <View style={columnWith(16)}>
      <AccessibilityFocuser>
        {stop ? (
          <SimpleStopBar stopId={stop.id} title={stop.name ?? ''} stop={stop} />
        ) : (
          <LineHeader line={line} />
        )}
      </AccessibilityFocuser>
    </View>
  </Ground>
);
