import { useState } from 'react';
import styled from 'styled-components/native';
import { Button } from '../Button';
import { Sheet, type SheetCommands, type SheetIndex } from '../Sheet';
import { SheetFollower } from '../SheetFollower';
import { SheetScrollView } from '../SheetScroll';
import { Text } from '../Text';
import type { Specimen } from './specimen';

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

const Grip = styled.View`
  align-items: center;
  padding: 14px 16px;
  gap: 12px;
`;

const Bar = styled(SheetFollower)`
  width: 20px;
  height: 4px;
  border-radius: 2px;
  background-color: #999999;
`;

const Row = styled.View`
  padding: 16px;
  border-top-width: 1px;
  border-color: ${({ theme }) => theme.separator};
`;

const turn = (index: number) => {
  'worklet';
  return { transform: [{ scaleX: 1 + index }] };
};

const handle = (index: SheetIndex) => (
  <Grip>
    <Bar index={index} styleAt={turn} />
    <Text bold large>
      Market Square
    </Text>
  </Grip>
);

const hours = Array.from({ length: 24 }, (_, hour) => `${hour}:00`);

const Example = () => {
  const [sheet, setSheet] = useState<SheetCommands | null>(null);
  const [index, setIndex] = useState<number>();
  return (
    <Ground>
      <Text>{`Rests at ${index ?? '…'}`}</Text>
      <Button type="tertiary" text="Middle" onPress={() => sheet?.snapToIndex(1)} />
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
            <Row key={hour}>
              <Text>{hour}</Text>
            </Row>
          ))}
        </SheetScrollView>
      </Sheet>
    </Ground>
  );
};

export const sheets: Specimen[] = [{ name: 'Sheet', states: { 'over a map': <Example /> } }];
