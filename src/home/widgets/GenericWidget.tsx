import { Fragment, Suspense } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { WidgetsDocument } from '@/backend/graphqlOperations';
import { BulletsSkeleton } from '@/shared/Bullets';
import { memoised } from '@/shared/memoised';
import { TitleLoadingSkeleton, WidgetStyles } from '@/shared/WidgetStyles';
import { getWidgetsInput } from '@/widgets/getWidgetsInput';
import { countFieldOf, isFavoriteWidget, type WidgetConfig } from '@/widgets/widgetTypes';
import { registry } from './registry';
import type { ShownWidget } from './shownWidgets';

const placesOf = (config: WidgetConfig) => {
  if (config.visualisation === 'CAROUSEL' || !isFavoriteWidget(config.type)) return 1;
  return config[countFieldOf[config.type]] ?? 3;
};

/** Stands for a widget that is on its way. */
export const GenericWidgetSkeleton = memoised(({ config }: { config: WidgetConfig }) => {
  // The account may hold a kind that only a newer app knows.
  const placeholder = registry[config.type]?.placeholder;
  if (!placeholder) return null;
  return (
    <WidgetStyles.Container>
      <TitleLoadingSkeleton />
      {Array.from({ length: placesOf(config) }, (_, index) => (
        <Fragment key={index}>{placeholder}</Fragment>
      ))}
      {config.visualisation === 'CAROUSEL' && <BulletsSkeleton />}
    </WidgetStyles.Container>
  );
});
GenericWidgetSkeleton.displayName = 'GenericWidgetSkeleton';

/** The answer finds its way into the cache, from which the home screen takes what it shows. */
const refetch = (config: WidgetConfig) =>
  void getApolloClient()
    .query({
      query: WidgetsDocument,
      variables: { input: getWidgetsInput([config]) },
      fetchPolicy: 'network-only',
    })
    .catch(() => undefined);

interface Props extends ShownWidget {
  /** Whether it is time for what did not come with the home screen. */
  mayLoad: boolean;
}

export const GenericWidget = memoised(({ config, result, mayLoad }: Props) => {
  const { Widget, isFirst } = registry[config.type];
  if (!result || !(isFirst || mayLoad)) return <GenericWidgetSkeleton config={config} />;
  return (
    <Suspense fallback={<GenericWidgetSkeleton config={config} />}>
      <Widget config={config} result={result} refetch={() => refetch(config)} />
    </Suspense>
  );
});
GenericWidget.displayName = 'GenericWidget';
