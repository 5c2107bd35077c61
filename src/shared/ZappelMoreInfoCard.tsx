import { View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/utils/translate';
import { Button } from './Button';
import { createStyleSheetHook } from './createStyleSheetHook';
import { openZappelApp } from './externalApps';
import { Markdown } from './Markdown';
import { ZappelIcon } from './moreIcons';
import { Text } from './Text';

const useStyles = createStyleSheetHook('zappelmoreinfocard', ({ card }) => ({
  card: {
    alignItems: 'flex-start',
    marginTop: 16,
    padding: 16,
    paddingBottom: 0,
    borderRadius: 8,
    backgroundColor: card.background,
  },
  text: { width: '100%', marginTop: 8, marginBottom: 16 },
  button: { width: '100%' },
  logo: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    width: 95,
    height: 54,
    marginVertical: 4,
  },
}));

/** Explains flexible transport. */
export const ZappelMoreInfoCard = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  return (
    <View style={[styles.card, style]}>
      <Text large medium>
        {t('ravelo_flex_card_title')}
      </Text>
      <View style={styles.text}>
        <Markdown
          light
          content={t('ravelo_flex_card_bullet_points')}
          style={{ list_item: { marginTop: 6 } }}
        />
      </View>
      <Button
        type="secondary"
        text={t('ravelo_flex_card_cta')}
        onPress={() => void openZappelApp()}
        style={styles.button}
      />
      <View style={styles.logo}>
        <ZappelIcon large />
        <Text bold>Zappel</Text>
      </View>
    </View>
  );
};
