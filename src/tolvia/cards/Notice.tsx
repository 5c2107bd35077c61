import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Markdown } from '@/shared/Markdown';
import { InfoGray } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const Box = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 12px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.screen.background};
`;

interface Props {
  title: string;
  iconSize: number;
  children: ReactNode;
}

/** Explains why a ticket can't be activated now. */
const Notice = ({ title, iconSize, children }: Props) => {
  const { defaultColor } = useTheme().font;
  return (
    <Box>
      <View style={{ flex: 1, gap: 4 }}>
        <Text bold>{title}</Text>
        {children}
      </View>
      <InfoGray tintColor={defaultColor} style={{ width: iconSize, height: iconSize, opacity: 0.25 }} />
    </Box>
  );
};

export const WrongAccountNotice = () => (
  <Notice title={t('tolvia_wrong_account_title')} iconSize={48}>
    <Markdown small paragraphMargin={0} light content={t('tolvia_wrong_account_description_1')} />
    <Markdown small paragraphMargin={0} light content={t('tolvia_wrong_account_description_2')} />
  </Notice>
);

export const OneAtATimeNotice = () => (
  <Notice title={t('only_one_ticket_at_same_time_error_title')} iconSize={64}>
    <Text small light>
      {t('only_one_ticket_at_same_time_error_description')}
    </Text>
  </Notice>
);
