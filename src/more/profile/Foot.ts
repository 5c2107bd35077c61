import styled from 'styled-components/native';
import { isIPhoneX } from '@/store/deviceInfo';

/** Holds the buttons below what scrolls. */
export const Foot = styled.View`
  width: 100%;
  max-width: 560px;
  align-self: center;
  gap: 12px;
  padding: 16px 24px ${isIPhoneX() ? 36 : 24}px;
`;
