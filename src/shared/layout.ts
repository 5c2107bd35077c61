import type { FlexAlignType, ViewStyle } from 'react-native';
import styled from 'styled-components/native';

interface RowProps {
  content?: ViewStyle['justifyContent'];
  items?: FlexAlignType;
  wide?: boolean;
}

export const Row = styled.View<RowProps>`
  flex-direction: row;
  justify-content: ${({ content }) => content ?? 'flex-start'};
  align-items: ${({ items }) => items ?? 'center'};
  ${({ wide }) => wide && 'width: 100%;'}
`;

export const Column = styled.View`
  flex-direction: column;
  align-items: center;
`;
