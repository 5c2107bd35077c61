import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import type { TranslatedValue } from '@/backend/graphqlOperations';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { getPropertyForLanguage } from '@/utils/translate';

interface Props {
  /** An icon or a line's badge. */
  sign: ReactNode;
  /** Without it the row isn't shown. */
  label?: TranslatedValue | null;
  /** Below the label. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const Row = styled.View`
  flex-direction: row;
  align-items: flex-start;
  gap: 12px;
  margin-top: 16px;
`;

const Words = styled.View`
  flex: 1;
  gap: 8px;
  align-self: center;
  align-items: flex-start;
`;

export const ChangeRow = ({ sign, label, children, style }: Props) =>
  label && (
    <Row style={style}>
      {sign}
      <Words>
        <PartialBoldText content={getPropertyForLanguage(label)} />
        {children}
      </Words>
    </Row>
  );
