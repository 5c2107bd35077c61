import { Fragment, Suspense } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { WidgetsDocument } from '@/backend/graphqlOperations';
import { BulletsSkeleton } from '@/shared/Bullets';
import { memoised } from '@/shared/memoised';
import { TitleLoadingSkeleton, WidgetStyles } from '@/shared/WidgetStyles';
import { getWidgetsInput } from '@/widgets/getWidgetsInput';
import { countFieldOf, isFavoriteWidget, type WidgetConfig } from '@/widgets/widgetTypes';
import { amountOf } from './favoriteWidgetConfig';
import { registry } from './registry';
import type { ShownWidget } from './shownWidgets';
import { useIsCarousel } from './WidgetCards';

/** The number of cards that will be shown, as far as it is known. */
const countOf = (config: WidgetConfig, result: ShownWidget['result']) => {
  if (!isFavoriteWidget(config.type)) return 1;
  const most = config[countFieldOf[config.type]] ?? 3;
  return result && 'data' in result && result.data ? Math.min(amountOf(most), result.data.length || 1) : most;
};

/** The approximate height of a widget: its cards and its title. */
export const sizeOf = ({ config, result }: ShownWidget) => countOf(config, result) + 1;

export const GenericWidgetSkeleton = memoised(({ config, result }: ShownWidget) => {
  const count = countOf(config, result);
  const isCarousel = useIsCarousel(config.visualisation ?? 'LIST', count);
  // The account may contain a type that only newer versions of the app know.
  const placeholder = registry[config.type]?.placeholder;
  if (!placeholder) return null;
  return (
    <WidgetStyles.Container>
      <TitleLoadingSkeleton />
      {Array.from({ length: isCarousel ? 1 : count }, (_, index) => (
        <Fragment key={index}>{placeholder}</Fragment>
      ))}
      {isCarousel && <BulletsSkeleton />}
    </WidgetStyles.Container>
  );
});
GenericWidgetSkeleton.displayName = 'GenericWidgetSkeleton';

/** The answer updates the cache, which the home screen reads. */
const refetch = (config: WidgetConfig) =>
  void getApolloClient()
    .query({
      query: WidgetsDocument,
      variables: { input: getWidgetsInput([config]) },
      fetchPolicy: 'network-only',
    })
    .catch(() => undefined);

interface Props extends ShownWidget {
  /** Whether widgets with code of their own may load it now. */
  mayLoad: boolean;
}

export const GenericWidget = memoised(({ config, result, mayLoad }: Props) => {
  const { Widget, isFirst } = registry[config.type];
  if (!result || !(isFirst || mayLoad)) return <GenericWidgetSkeleton config={config} result={result} />;
  return (
    <Suspense fallback={<GenericWidgetSkeleton config={config} result={result} />}>
      <Widget config={config} result={result} refetch={() => refetch(config)} />
    </Suspense>
  );
});
GenericWidget.displayName = 'GenericWidget';
