import styled from 'styled-components/native';
import { Text } from '@/shared/Text';
import { colors } from '@/shared/theme';
import { t } from '@/utils/translate';

const Band = styled.View`
  width: 100%;
  padding: 10px 16px;
  background-color: ${colors.neutral600};
`;

export const OfflineLine = () => (
  <Band accessibilityLiveRegion="polite">
    <Text small white style={{ textAlign: 'center' }}>
      {t('error_description_no_internet')}
    </Text>
  </Band>
);
