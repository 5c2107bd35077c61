import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { HeaderPicture } from '@/shared/HeaderPicture';
import type { Icon } from '@/shared/icons';
import { BuyTickets, TicketOptions } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { columnWidth } from '@/shared/styleUtil';
import { BEHIND_SWITCH } from '@/shared/TabSwitch';
import { Subtitle } from '@/shared/Text';
import { contentOffset } from '@/shared/sizes';
import { t } from '@/utils/translate';

/** Extends behind the tab switch below it. */
const Header = styled.View`
  overflow: hidden;
  padding-bottom: ${BEHIND_SWITCH}px;
  margin-bottom: ${-BEHIND_SWITCH}px;
  background-color: ${({ theme }) => theme.coloredHeader.background};
`;

const Content = styled.View`
  flex-flow: row wrap;
  align-items: center;
  gap: 8px;
  width: 100%;
  max-width: ${columnWidth(24)}px;
  align-self: center;
  padding: ${contentOffset}px 24px 16px;
`;

const Square = styled(SafeTouchable)`
  width: 40px;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.coloredHeader.button.background};
`;

type HeaderButtonProps = { image: Icon } & ComponentProps<typeof SafeTouchable>;

const HeaderButton = ({ image: Picture, ...props }: HeaderButtonProps) => (
  <Square {...props} accessibilityRole="button">
    <Picture style={{ width: 26, height: 26 }} />
  </Square>
);

interface Props {
  onBuy: () => void;
  onOptions: () => void;
}

export const TabHeader = ({ onBuy, onOptions }: Props) => (
  <Header>
    <View style={StyleSheet.absoluteFill}>
      <HeaderPicture />
    </View>
    <Content>
      <AccessibilityFocuser style={{ flexGrow: 1 }}>
        <Subtitle bold accessibilityRole="header" aria-level={1} allowFontScaling={false}>
          {t('my_products_title')}
        </Subtitle>
      </AccessibilityFocuser>
      <HeaderButton
        image={BuyTickets}
        accessibilityLabel={t('acc_products_tickets_buy_tickets_label')}
        accessibilityHint={t('acc_products_tickets_buy_tickets_hint')}
        onPress={onBuy}
      />
      <HeaderButton
        image={TicketOptions}
        accessibilityLabel={t('acc_products_tickets_more_options_label')}
        accessibilityHint={t('acc_products_tickets_more_options_hint')}
        onPress={onOptions}
      />
    </Content>
  </Header>
);
