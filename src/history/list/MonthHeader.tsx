import { Counter } from '@/shared/Counter';
import { Row } from '@/shared/layout';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent } from '@/utils/translate';

/** `index` is 0 for January. */
export const monthName = (index: number) =>
  format(Date.UTC(2023, index, 15), 'LLLL', { locale: getLocaleForCurrent() });

interface Props {
  month: string;
  count?: number;
  linkText?: string;
  onLinkPress?: () => void;
}

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const MonthHeader = ({ month, count, linkText, onLinkPress }: Props) => (
  <Row content="space-between" style={{ flexWrap: 'wrap', columnGap: 12, minHeight: 32, marginTop: 8 }}>
    <Row>
      <Text bold accessibilityRole="header">
        {capitalised(month)}
      </Text>
      {count !== undefined && <Counter count={count} />}
    </Row>
    {linkText && (
      <SafeTouchable accessibilityRole="button" hitSlop={12} onPress={onLinkPress}>
        <Text light color="font.highlightColor">
          {linkText}
        </Text>
      </SafeTouchable>
    )}
  </Row>
);
