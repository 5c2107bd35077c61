import { View, type StyleProp, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { ArrowRight } from '@/shared/icons';
import { Row } from '@/shared/layout';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { SaldoIcon } from './SaldoIcon';

const Card = styled(SafeTouchable)`
  flex-flow: row wrap;
  align-items: center;
  gap: 16px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const isOn = isFeatureEnabled('saldochecker');

/** Opens the balance check for ticket cards. */
export const SaldoCheckerBanner = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const theme = useTheme();
  const navigate = useNavigate();
  if (!useAppSelector(isOn)) return null;

  const open = () => {
    // Misspelt in all reports.
    void logEvent('PRESS_CHECK_BALANCE_SMARTTICKETSgst');
    navigate(Screens.SALDOCHECKER);
  };
  return (
    <Card accessibilityRole="button" onPress={open} style={style}>
      <SaldoIcon size={40} />
      <View style={{ flex: 1, gap: 4 }}>
        <Row content="space-between">
          <Text bold>{t('saldo_checker_banner_title')}</Text>
          <ArrowRight large tintColor={theme.font.defaultColor} />
        </Row>
        <Text light>{t('saldo_checker_banner_description')}</Text>
      </View>
    </Card>
  );
};
