import styled from 'styled-components/native';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { DotRow } from './DotRow';

const List = styled.View`
  width: 100%;
  max-width: ${columnWidth(24)}px;
  align-self: center;
  gap: 16px;
  padding: 24px;
`;

const benefits = [
  'login_description_bullet1',
  'login_description_bullet2',
  'login_description_bullet3',
] as const;

/** The advantages of an account. */
export const Explanation = () => (
  <List>
    <Text medium>{`${t('login_description_title')}.`}</Text>
    {benefits.map(key => (
      <DotRow key={key}>{`${t(key)}.`}</DotRow>
    ))}
  </List>
);
