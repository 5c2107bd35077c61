import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useSubscriptionsByCardQuery } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { useIsFocused } from '@/navigation/useIsFocused';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { useTravelState } from '@/profile/useTravelState';
import * as Styles from '@/shared/codeStyles';
import { isSame } from '@/shared/memoised';
import { QR } from '@/shared/QR';
import { QRModal } from '@/shared/QRModal';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { column } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { boardingCodeOf } from './boardingCode';
import { shownSubscription } from './code/shownSubscription';
import { SubscriptionNotFoundState } from './code/SubscriptionNotFoundState';
import { TravelPass } from './code/TravelPass';

/** In milliseconds. */
const POLL_INTERVAL = 30_000;

/**
 * The boarding code in full, for inspectors. It closes when the boarding has ended, but stays visible if anything
 * can't be loaded.
 */
export const DigitalTravelDetailsScreen = ({ route, navigation }: ScreenProps<'DigitalTravelDetails'>) => {
  const { card, digitalTravelDetails } = useTheme();
  const [isLarge, setLarge] = useState(false);

  const isSeen = useIsLookedAt();
  const boarding = useTravelState({ pollInterval: isSeen ? POLL_INTERVAL : 0 }).data?.travelState;
  // The code changes when the traveller boards another vehicle with another phone.
  const [shown, setShown] = useState(route.params);
  const latest = boardingCodeOf(boarding) ?? shown;
  if (!isSame(shown, latest)) setShown(latest);
  const { internalPivexNumber, qrCode, boardingTimestamp, boardingStop } = shown;

  const isOver = boarding?.isTravelling === false;
  const mustClose = useIsFocused() && isOver;
  useEffect(() => {
    if (mustClose) navigation.goBack();
  }, [mustClose, navigation]);

  const { data, loading, refetch } = useSubscriptionsByCardQuery({ notifyOnNetworkStatusChange: true });
  const subscription = shownSubscription(data?.subscriptionsByCard, internalPivexNumber);

  if (isOver) return null;
  return (
    <>
      <ScrollView style={{ flex: 1, backgroundColor: card.background }}>
        <Styles.TopContainer style={{ backgroundColor: digitalTravelDetails.qrBackground }}>
          <SafeTouchable
            accessible
            accessibilityRole="button"
            accessibilityLabel={t('qr_code_caption')}
            accessibilityHint={t('acc_qr_code_caption_hint')}
            onPress={() => setLarge(true)}
            style={{ alignItems: 'center', gap: 16 }}
          >
            <QR isGreen value={qrCode} />
            <Text color="digitalTravelDetails.qrLabel" style={{ textAlign: 'center' }}>
              {t('qr_code_caption')}
            </Text>
          </SafeTouchable>
        </Styles.TopContainer>
        <Styles.BottomContainer style={column}>
          {subscription ? (
            <TravelPass
              subscription={subscription}
              boardingTimestamp={boardingTimestamp}
              boardingStop={boardingStop}
            />
          ) : (
            <SubscriptionNotFoundState
              loading={loading}
              onPressRefresh={() => void refetch().catch(() => undefined)}
            />
          )}
        </Styles.BottomContainer>
      </ScrollView>
      <QRModal
        isGreen
        show={isLarge}
        value={qrCode}
        productName={subscription?.name ?? ''}
        onCancel={() => setLarge(false)}
      />
    </>
  );
};
