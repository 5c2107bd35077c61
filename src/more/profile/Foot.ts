import styled from 'styled-components/native';
import { columnWidth } from '@/shared/styleUtil';
import { isIPhoneX } from '@/store/deviceInfo';

/** The container for buttons below the scrolling content. */
export const Foot = styled.View`
  width: 100%;
  max-width: ${columnWidth(24)}px;
  align-self: center;
  gap: 12px;
  padding: 16px 24px ${isIPhoneX() ? 36 : 24}px;
`;
