import styled, { useTheme } from 'styled-components/native';
import type { PivexCarrier } from '@/backend/graphqlOperations';
import { asOneElement } from '@/shared/accessibilityProps';
import { Glyph } from '@/shared/Glyph';
import { ExpiryWarning } from '@/shared/icons';
import { mdiDotsVertical } from '@/shared/moreGlyphs';
import { TicketHolder } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { Tag } from '../Tag';
import { PivexCardStatus } from './PivexCardStatus';
import { PivexLogo } from './PivexLogo';

interface Props {
  card: PivexCarrier;
  isForBoarding: boolean;
  /** Undefined if there are no options. */
  onOptions?: () => void;
}

const Frame = styled.View`
  gap: 6px;
  padding: 16px 16px 0;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

/** The holder, the number and the expiry date of a card. */
export const CardHead = ({ card, isForBoarding, onOptions }: Props) => {
  const theme = useTheme();
  const { carrierStatus, digitalTravelAllowed, expires, owner, printedPivexNumber } = card;
  const isExpired = carrierStatus === 'EXPIRED';
  const date = expires ? format(expires, 'dd/MM/yyyy') : '';
  const name = `${t('pivex_card_title')} ${isForBoarding ? t('activated_for_digital_travel') : ''}`;
  return (
    <Frame>
      <Row style={{ minHeight: 26 }}>
        <Row {...asOneElement(name.trim())} style={{ flex: 1 }}>
          <PivexLogo />
          {isForBoarding && (
            <Tag
              look="digital"
              text={t('digital_travel_active_pivex_card')}
              isDimmed={!digitalTravelAllowed}
            />
          )}
        </Row>
        {onOptions && (
          <SafeTouchable
            accessibilityRole="button"
            accessibilityLabel={t('tab_more')}
            accessibilityHint={t('acc_subscription_card_more')}
            hitSlop={12}
            onPress={onOptions}
          >
            <Glyph name={mdiDotsVertical} size={24} color={theme.font.defaultColor} />
          </SafeTouchable>
        )}
      </Row>
      <Row style={{ marginTop: 6 }}>
        <TicketHolder medium />
        <Text small bold style={{ flex: 1 }}>
          {owner}
        </Text>
      </Row>
      <Text small color="font.subtileColor">
        {t('pivex_card_subtitle')} {printedPivexNumber}
      </Text>
      {carrierStatus !== 'REQUESTED' && (
        <Row>
          <Text small>{t(isExpired ? 'pivex_expired_text' : 'pivex_expiry_text', { date })}</Text>
          {isExpired && <ExpiryWarning medium />}
        </Row>
      )}
      <PivexCardStatus status={carrierStatus} />
    </Frame>
  );
};
