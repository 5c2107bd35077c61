import { useState } from 'react';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { Button } from '@/shared/Button';
import { Map } from '../MapView';
import { PanelHandle } from '@/shared/PanelHandle';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Sheet, type SheetCommands, type SheetIndex } from '@/shared/Sheet';
import { SheetScrollView } from '@/shared/SheetScroll';
import { Text } from '@/shared/Text';
import type { Example } from '@/shared/Gallery';

const Ground = styled.View`
  width: 100%;
  height: 480px;
  padding: 16px;
  gap: 8px;
  align-items: flex-start;
  overflow: hidden;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.button.secondary.background};
`;

const Title = styled.View`
  align-items: center;
  padding-bottom: 14px;
  background-color: ${({ theme }) => theme.route.panel.header.background};
`;

const Row = styled(SafeTouchable)`
  padding: 16px;
  border-top-width: 1px;
  border-color: ${({ theme }) => theme.separator};
`;

const title = () => (
  <Title>
    <Text bold large>
      Market Square
    </Text>
  </Title>
);

const handle = (index: SheetIndex) => <PanelHandle animatedIndex={index} renderHeader={title} />;

const region = { latitude: 50.8503, longitude: 4.3517, latitudeDelta: 0.009, longitudeDelta: 0.009 };
const hours = Array.from({ length: 24 }, (_, hour) => `${hour}:00`);

const SheetOverMap = () => {
  const [sheet, setSheet] = useState<SheetCommands | null>(null);
  const [index, setIndex] = useState<number>();
  const [hasMap, setHasMap] = useState(false);
  return (
    <Ground>
      {hasMap && <Map region={region} style={StyleSheet.absoluteFill} />}
      <Text>{`Rests at ${index ?? '…'}`}</Text>
      <Button type="tertiary" text="Middle" onPress={() => sheet?.snapToIndex(1)} />
      <Button type="tertiary" text="Map" onPress={() => setHasMap(true)} />
      <Button type="tertiary" text="Close" onPress={() => sheet?.close()} />
      <Sheet
        ref={setSheet}
        index={1}
        snapPoints={[80, '60%', '98%']}
        onChange={setIndex}
        renderHandle={handle}
      >
        <SheetScrollView>
          {hours.map(hour => (
            <Row key={hour} accessibilityRole="button">
              <Text>{hour}</Text>
            </Row>
          ))}
        </SheetScrollView>
      </Sheet>
    </Ground>
  );
};

export const sheets: Example[] = [{ name: 'Sheet', states: { 'over a map': <SheetOverMap /> } }];
