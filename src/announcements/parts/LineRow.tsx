import type { Line } from '@/backend/graphqlOperations';
import { LineBox } from '@/signs/LineBox';
import { useOpenLine } from '@/signs/useOpenLine';
import { t } from '@/utils/translate';
import { ListRow } from './ListRow';

export const lineLabel = ({ numberPublic, description }: Line) =>
  t('acc_favorite_line_description', { line: numberPublic ?? '', description: description ?? '' });

interface Props {
  line: Line;
  reason?: string | null;
  isLast: boolean;
}

export const LineRow = ({ line, reason, isLast }: Props) => {
  const openLine = useOpenLine();
  return (
    <ListRow
      sign={<LineBox accessible={false} line={line} showFavorite={false} />}
      name={line.description}
      reason={reason}
      edge={isLast ? 'round' : 'separator'}
      accessibilityLabel={`${lineLabel(line)} ${reason ?? ''}`.trim()}
      accessibilityHint={t('acc_line_card_hint')}
      onPress={() => openLine(line)}
    />
  );
};
