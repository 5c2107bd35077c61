import { Suspense } from 'react';
import { useNavigate } from '@/navigation/navigation';
import { FavoritesErrorState } from '@/shared/FavoritesErrorState';
import { WidgetStyles } from '@/shared/WidgetStyles';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { countFieldOf, type WidgetConfig } from '@/widgets/widgetTypes';
import { amountOf, widgetState, type FavoriteWidgetConfig } from './favoriteWidgetConfig';
import { FavoriteCards } from './FavoriteCards';
import { WidgetTitle } from './WidgetTitle';

interface Props<Item> {
  kind: FavoriteWidgetConfig<Item>;
  config: WidgetConfig;
  result: Parameters<typeof widgetState<Item>>[0];
  /** Reloads only this widget. */
  refetch: () => void;
}

/** The common frame of all widgets with favorites. */
export const GenericFavoriteWidget = <Item,>({ kind, config, result, refetch }: Props<Item>) => {
  const { texts, Empty, NotSignedIn } = kind;
  const navigate = useNavigate();
  const items = result.data ?? [];
  const amount = items.length;
  const showAll = () => {
    void logEvent(kind.showAllEvent);
    navigate(kind.list);
  };
  const body = {
    notSignedIn: <NotSignedIn inWidget />,
    failed: <FavoritesErrorState bottomMargin={0} text={t(texts.failed)} onPress={refetch} />,
    empty: <Empty />,
    cards: (
      <FavoriteCards
        kind={kind}
        config={config}
        items={items}
        max={amountOf(config[countFieldOf[kind.type]])}
        showAll={showAll}
      />
    ),
  };
  return (
    <WidgetStyles.Container>
      <WidgetTitle
        type={kind.type}
        title={t(texts.title)}
        spokenTitle={t(texts.spokenTitle, { amount })}
        showAllHint={t(texts.showAllHint)}
        showAllText={amount ? t('widget_show_all_label', { amount }) : undefined}
        showAll={showAll}
        openSettings={() => navigate(kind.settings, { config })}
      />
      <Suspense fallback={null}>{body[widgetState(result, kind.keepsItems)]}</Suspense>
    </WidgetStyles.Container>
  );
};
