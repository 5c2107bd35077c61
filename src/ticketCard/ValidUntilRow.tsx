import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { asOneElement } from '@/shared/accessibilityProps';
import { HighlightText } from '@/shared/HighlightText';
import { fillsRow } from '@/shared/styleUtil';
import { getFontFamily } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent, t } from '@/utils/translate';
import { PulsatingBackgroundView } from './parts/PulsatingBackgroundView';
import { Ticket } from './Ticket';
import { Timer } from './parts/Timer';

/** The remaining time. Pulsates while the ticket is valid. */
export const ValidUntilRow = ({ validUntil }: { validUntil: string }) => {
  const theme = useTheme();
  const write = (pattern: string) => format(validUntil, pattern, { locale: getLocaleForCurrent() });
  const plain = {
    fontSize: 16,
    fontFamily: getFontFamily(theme, {}),
    color: theme.ticketComponent.default.pulsingTextColor,
  };
  return (
    <Ticket.BodyItem style={{ paddingBottom: 0 }}>
      <PulsatingBackgroundView
        {...asOneElement(t('ticket_expiry_text', { date: write('EEEE d MMMM yyyy H:mm') }))}
        style={{ flex: 1, flexWrap: 'wrap', gap: 8 }}
      >
        <Timer />
        <View style={fillsRow}>
          <HighlightText
            text={t('ticket_expiry_text', { date: write('H:mm (dd/MM/yyyy)') })}
            highlight={write('H:mm')}
            showHighlightedAsBold
            style={plain}
            boldStyle={{ fontFamily: getFontFamily(theme, { bold: true }) }}
          />
        </View>
      </PulsatingBackgroundView>
    </Ticket.BodyItem>
  );
};
