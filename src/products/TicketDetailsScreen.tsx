import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/navigation/navigation';
import * as Styles from '@/shared/codeStyles';
import { Markdown } from '@/shared/Markdown';
import { TrashRed } from '@/shared/moreIcons';
import { QR } from '@/shared/QR';
import { QRModal } from '@/shared/QRModal';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useRerenderInterval } from '@/shared/sharedHooks';
import { column } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { productsActions } from '@/shop/store';
import { useAppDispatch } from '@/store/hooks';
import { getProgress, isInLastMinute } from '@/ticketCard/activeTicketTiming';
import { getDescriptionsByType } from '@/ticketCard/ticketTexts';
import { TimeLeft } from '@/ticketCard/TimeLeft';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { Facts } from './parts/Facts';

const isPast = (moment?: string | null) => Date.parse(moment ?? '') < Date.now();

/** An active ticket in full, for inspectors. */
export const TicketDetailsScreen = ({ route, navigation }: ScreenProps<'TicketDetails'>) => {
  const { activeProduct: ticket } = route.params;
  const { qrCode, validUntil, productInfo } = ticket;
  const dispatch = useAppDispatch();
  const [isLarge, setLarge] = useState(false);
  useRerenderInterval(isInLastMinute(ticket) ? 1000 : 15_000);

  const isExpired = isPast(validUntil);
  const progress = isExpired ? 0 : Math.min(1, Math.max(0, getProgress(ticket)));
  const name = (productInfo?.name && getPropertyForLanguage(productInfo.name)) || '';
  const descriptions = productInfo && getDescriptionsByType(productInfo, 'active');

  const putAway = () => {
    dispatch(productsActions.addProductToBlacklist(ticket.id));
    navigation.goBack();
  };

  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={column}>
        <Styles.TopContainer>
          <SafeTouchable
            accessible
            accessibilityRole="button"
            accessibilityLabel={t('qr_code_caption')}
            accessibilityHint={t('acc_qr_code_caption_hint')}
            onPress={() => setLarge(true)}
            style={{ alignItems: 'center', gap: 16 }}
          >
            <QR value={qrCode ?? ''} isExpired={isExpired} />
            <Text style={{ textAlign: 'center' }}>{t('qr_code_caption')}</Text>
          </SafeTouchable>
        </Styles.TopContainer>
        <Styles.BottomContainer>
          <Styles.TitleRow>
            <Text XL bold style={{ flex: 1, marginRight: 8 }}>
              {name}
            </Text>
            {isExpired ? (
              <TrashRed
                large
                accessibilityRole="button"
                accessibilityLabel={t('acc_products_tickets_remove_expired_ticket_label')}
                accessibilityHint={t('acc_products_tickets_remove_expired_ticket_hint')}
                onPress={putAway}
              />
            ) : (
              <TimeLeft until={validUntil} />
            )}
          </Styles.TitleRow>
          <Styles.InfoRow>
            <Styles.TimeLineContainer>
              <Styles.TimePastLine style={{ flex: progress }} />
              <Styles.TimeLeftLine style={{ flex: 1 - progress }} />
            </Styles.TimeLineContainer>
          </Styles.InfoRow>
          <Styles.InfoContainer>
            <Styles.DescriptionContainer>
              {descriptions?.shortDescription && <Markdown light content={descriptions.shortDescription} />}
              {descriptions?.longDescription && <Markdown light content={descriptions.longDescription} />}
            </Styles.DescriptionContainer>
            <Facts ticket={ticket} isExpired={isExpired} />
          </Styles.InfoContainer>
        </Styles.BottomContainer>
      </ScrollView>
      <QRModal
        show={isLarge}
        value={qrCode ?? ''}
        isExpired={isExpired}
        productName={name}
        onCancel={() => setLarge(false)}
      />
    </NonCenteredSceneContainer>
  );
};
