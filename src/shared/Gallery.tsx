import { useState, type ReactElement } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import styled, { ThemeProvider } from 'styled-components/native';
import { ModalManagerProvider } from './ModalManager';
import { SafeTouchable } from './SafeTouchable';
import { Subtitle, Text } from './Text';
import { dark, light, type Theme } from './theme';

/** A component in its states, by name of the state. */
export interface Example {
  name: string;
  states: Record<string, ReactElement>;
}

const Page = styled.View`
  flex: 1;
  flex-direction: row;
  background-color: ${({ theme }) => theme.screen.background};
`;

const Side = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.screen.background};
`;

const Section = styled.View`
  padding: 24px 16px 8px;
  gap: 16px;
`;

const State = styled.View`
  align-items: flex-start;
  gap: 6px;
`;

const ExampleView = ({ name, states }: Example) => (
  <Section>
    <Subtitle bold accessibilityRole="header">
      {name}
    </Subtitle>
    {Object.entries(states).map(([state, element]) => (
      <State key={state}>
        <Text mini color="font.subtileColor">
          {state}
        </Text>
        {element}
      </State>
    ))}
  </Section>
);

interface ColumnProps {
  theme: Theme;
  shown: Example[];
  onPress?: () => void;
}

const Column = ({ theme, shown, onPress }: ColumnProps) => (
  <ThemeProvider theme={theme}>
    <Side>
      <ScrollView>
        <SafeTouchable
          accessibilityRole="button"
          disabled={!onPress}
          onPress={onPress}
          style={{ padding: 16 }}
        >
          <Text bold color="font.highlightColor">
            {`${theme.name} theme`}
          </Text>
        </SafeTouchable>
        {shown.map(example => (
          <ExampleView key={example.name} {...example} />
        ))}
      </ScrollView>
    </Side>
  </ThemeProvider>
);

/** "/gallery#Button" shows only that component, to inspect or measure it. */
const isWanted = ({ name }: Example) => {
  const wanted = decodeURIComponent(window.location.hash.slice(1));
  return !wanted || name === wanted;
};

/** For developers: components in all states, in both themes. In a narrow window one theme at a time. */
export const Gallery = ({ examples }: { examples: Example[] }) => {
  const shown = examples.filter(isWanted);
  const [isDark, setDark] = useState(false);
  const hasRoomForBoth = useWindowDimensions().width > 700;
  return (
    <ThemeProvider theme={light}>
      <ModalManagerProvider>
        <Page>
          {hasRoomForBoth ? (
            <>
              <Column theme={light} shown={shown} />
              <Column theme={dark} shown={shown} />
            </>
          ) : (
            <Column theme={isDark ? dark : light} shown={shown} onPress={() => setDark(!isDark)} />
          )}
        </Page>
      </ModalManagerProvider>
    </ThemeProvider>
  );
};
