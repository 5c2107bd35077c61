import styled from 'styled-components/native';
import { SafeTouchable } from '../SafeTouchable';

export const TabContainer = styled.View`
  flex-direction: row;
`;

export const Tab = styled(SafeTouchable)<{ $selected: boolean }>`
  flex: 1;
  padding: 16px 8px 14px;
  align-items: center;
  border-bottom-width: 2px;
  border-color: ${({ theme, $selected }) =>
    theme.routeplanner.dateTimePicker.seperator[$selected ? 'selected' : 'default']};
`;

export const SpecialButtonRow = styled.View`
  flex-direction: row;
  padding: 16px 16px 8px;
`;

export const SpecialButton = styled(SafeTouchable)`
  flex: 1;
  min-height: 48px;
  padding: 4px 8px;
  border-radius: 8px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.button.secondary.background};
  opacity: ${({ disabled }) => (disabled ? 0.5 : 1)};
`;

export const Spacer = styled.View`
  width: 8px;
`;
