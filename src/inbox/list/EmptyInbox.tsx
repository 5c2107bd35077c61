import styled from 'styled-components/native';
import { PlainCard } from '@/shared/Card';
import { Picture } from '@/shared/Picture';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const Empty = styled(PlainCard)`
  max-width: ${columnWidth()}px;
  padding: 24px 16px 32px;
  align-items: center;
  gap: 8px;
`;

const Letterbox = styled(Picture)`
  width: 100%;
  height: 150px;
  margin-bottom: 16px;
`;

const Line = styled(Text)`
  text-align: center;
`;

export const EmptyInbox = () => (
  <Empty>
    <Letterbox name="emptyLetterbox" />
    <Line bold large>
      {t('your_inbox_is_empty')}
    </Line>
    <Line large>{t('your_inbox_is_empty_description')}</Line>
  </Empty>
);
