import styled from 'styled-components/native';
import { Text } from '@/shared/Text';

const Row = styled.View`
  flex-direction: row;
  gap: 12px;
`;

/** Centred on the first line of the text. */
const Dot = styled.View`
  width: 8px;
  height: 8px;
  margin-top: ${({ theme }) => (theme.font.size.default.line - 8) / 2}px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.bullet.background};
`;

/** An item of a bulleted list. */
export const DotRow = ({ children }: { children: string }) => (
  <Row>
    <Dot />
    <Text light style={{ flex: 1 }}>
      {children}
    </Text>
  </Row>
);
