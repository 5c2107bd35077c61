import { Markdown } from '@/shared/Markdown';
import { t } from '@/utils/translate';
import { Card } from './Card';

const centred = { textAlign: 'center' } as const;

/** Explains that the phone contains another account's joint tickets. */
export const WrongAccount = () => (
  <Card>
    <Markdown
      paragraphMargin={0}
      style={centred}
      color="tolvia.card.text"
      content={t('tolvia_wrong_account_buy_description_1')}
    />
    <Markdown
      paragraphMargin={0}
      style={centred}
      color="tolvia.card.text"
      content={t('tolvia_wrong_account_buy_description_2')}
    />
  </Card>
);
