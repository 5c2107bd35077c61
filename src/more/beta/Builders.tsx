import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { screenHeight } from '@/shared/sizes';
import { Picture } from '@/shared/Picture';

const Ground = styled.View`
  width: 100%;
  align-items: center;
  background-color: ${({ theme }) => theme.betaSignUp.imageBackground};
`;

/** Low enough that the text below is visible without scrolling. */
export const Builders = () => {
  const { width } = useWindowDimensions();
  const height = Math.min((width * 184) / 375, screenHeight * 0.2);
  return (
    <Ground>
      <Picture name="builders" style={{ width: '100%', maxWidth: (height * 375) / 184, height }} />
    </Ground>
  );
};
