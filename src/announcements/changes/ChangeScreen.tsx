import { useEffect, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { asOneElement } from '@/shared/accessibilityProps';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { getPropertyForLanguage } from '@/utils/translate';
import { getColor } from '../cards/colors';
import { DateBadge } from '../cards/DateBadge';
import { SubjectBar } from '../parts/SubjectBar';
import type { ChangeEvent, Subject } from './kinds';

interface Props extends Subject {
  event: ChangeEvent;
  navigation: { setParams: (params: { title?: string }) => void };
  /** The description of the change. */
  content: ReactNode;
  /** Further information, such as alternatives. */
  children?: ReactNode;
}

const Information = styled.View`
  margin: 16px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const looks = { blue: 'early', green: 'default', red: 'late', grey: 'default', orange: 'default' } as const;

const titleOf = (event: ChangeEvent) =>
  getPropertyForLanguage('screenTitle' in event ? event.screenTitle : event.cardTitle) ?? undefined;

/** The layout of the screens for new, changed and removed stops and lines. */
export const ChangeScreen = ({ event, stop, line, navigation, content, children }: Props) => {
  const { realtimeLabel } = useTheme().departure;
  const title = titleOf(event);
  useEffect(() => navigation.setParams({ title }), [navigation, title]);
  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={{ paddingBottom: 32 }}>
        <SubjectBar stop={stop} line={line} />
        <View style={columnWith(16)}>
          <Information>
            <DateBadge
              {...asOneElement(getPropertyForLanguage(event.dateBadgeAccessible) || undefined)}
              text={getPropertyForLanguage(event.dateBadge)}
              background={realtimeLabel[looks[getColor(event)]].background}
            />
            {content}
          </Information>
          {children}
        </View>
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
