import styled, { useTheme } from 'styled-components/native';
import { Close } from '@/shared/icons';
import { Share } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const Bar = styled.View`
  height: 92px;
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 0 16px;
  border: 1px solid ${({ theme }) => theme.bottomFloater.border};
  border-radius: 12px;
  background-color: ${({ theme }) => theme.bottomFloater.background};
`;

const Key = styled.View<{ $type: 'primary' | 'secondary' }>`
  flex: 1;
  height: 50px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme, $type }) => theme.button[$type].background};
`;

const Words = styled(Text)<{ $type: 'primary' | 'secondary' }>`
  color: ${({ theme, $type }) => theme.button[$type].text};
`;

/** The buttons that appear after selecting a ticket. */
export const ExportBar = () => (
  <Bar>
    <Key $type="secondary">
      <Words small bold $type="secondary" allowFontScaling={false}>
        {t('cancel')}
      </Words>
    </Key>
    <Key $type="primary">
      <Words small bold $type="primary" allowFontScaling={false}>
        {t('ticket_history_export_label', { amount: 2 })}
      </Words>
    </Key>
  </Bar>
);

const Head = styled.View`
  height: 48px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 16px;
  border-radius: 8px;
  border: 1px solid ${({ theme }) => theme.bottomFloater.border};
  background-color: ${({ theme }) => theme.header.background};
`;

/** The header of the screen with the PDF. */
export const ShareButton = () => {
  const { icon } = useTheme().header;
  return (
    <Head>
      <Close large tintColor={icon} />
      <Text medium allowFontScaling={false}>
        {t('ticket_history_pdf_title')}
      </Text>
      <Share large tintColor={icon} />
    </Head>
  );
};
