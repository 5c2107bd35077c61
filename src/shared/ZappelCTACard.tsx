import { View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/utils/translate';
import { Button } from './Button';
import { createStyleSheetHook } from './createStyleSheetHook';
import { callZappel, openZappelApp } from './externalApps';
import { Phone } from './moreIcons';
import { Text } from './Text';

const useStyles = createStyleSheetHook('zappelctacard', ({ card, routeplanner }) => ({
  card: { alignItems: 'center', padding: 16, borderRadius: 8, backgroundColor: card.background },
  text: { textAlign: 'center', marginBottom: 16 },
  divider: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 24,
  },
  line: { flex: 1, height: 1, backgroundColor: card.divider },
  or: {
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: routeplanner.providers.ZAPPEL,
  },
  word: { color: 'white' },
}));

/** Flexible transport has no departures: it is booked in an app or by phone. */
export const ZappelCTACard = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  return (
    <View style={[styles.card, style]}>
      <Text large medium style={styles.text}>
        {t('flex_zappel_cta_card_title')}
      </Text>
      <Text style={styles.text}>{t('flex_zappel_cta_card_subtitle')}</Text>
      <Button text={t('flex_zappel_cta_card_open_app_button')} onPress={() => void openZappelApp()} />
      <View style={styles.divider}>
        <View style={styles.line} />
        <View style={styles.or}>
          <Text mini style={styles.word}>
            {t('flex_zappel_cta_card_divider_or')}
          </Text>
        </View>
        <View style={styles.line} />
      </View>
      <Text style={styles.text}>{t('flex_zappel_cta_card_call_subtitle')}</Text>
      <Button
        type="secondary"
        icon={<Phone small />}
        text={t('flex_zappel_cta_card_call_button')}
        onPress={() => void callZappel()}
      />
    </View>
  );
};
