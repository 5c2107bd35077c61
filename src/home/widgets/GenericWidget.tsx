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

export const GenericWidgetSkeleton = memoised(({ config }: { config: WidgetConfig }) => {
  // The account may contain a type that only newer versions of the app know.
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
  if (!result || !(isFirst || mayLoad)) return <GenericWidgetSkeleton config={config} />;
  return (
    <Suspense fallback={<GenericWidgetSkeleton config={config} />}>
      <Widget config={config} result={result} refetch={() => refetch(config)} />
    </Suspense>
  );
});
GenericWidget.displayName = 'GenericWidget';
