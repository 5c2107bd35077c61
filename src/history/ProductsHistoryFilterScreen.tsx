import { subMonths } from 'date-fns';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import type { ScreenProps } from '@/navigation/navigation';
import { Button } from '@/shared/Button';
import { Row } from '@/shared/layout';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { startOfMonthInBelgium } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { DateFilter } from './filter/DateFilter';
import { isSelected, withProduct } from './filter/productSelection';
import { ProductSwitch } from './filter/ProductSwitch';
import { getAllProductsInHistory } from './list/productsHistoryHelpers';

const Label = styled(Text)`
  margin-bottom: 6px;
`;

const foot = { ...columnWith(24), paddingHorizontal: 24, paddingTop: 16, paddingBottom: 36 };

/** Filters the history by dates and products. Changes are applied by the button "Apply". */
export const ProductsHistoryFilterScreen = ({ navigation, route }: ScreenProps<'ProductsHistoryFilter'>) => {
  const { filter, data, setFilter } = route.params;
  const [fromDate, setFromDate] = useState(filter.fromDate);
  const [toDate, setToDate] = useState(filter.toDate);
  const [products, setProducts] = useState(filter.products);
  const [lastMonth] = useState(() => startOfMonthInBelgium(subMonths(startOfMonthInBelgium(new Date()), 1)));
  const all = getAllProductsInHistory(data);
  const hasNone = products?.length === 0;

  const apply = () => {
    if (fromDate) void logEvent('TICKET_HISTORY_FILTER_ENABLE_START_DATE');
    if (toDate) void logEvent('TICKET_HISTORY_FILTER_ENABLE_END_DATE');
    if (products) void logEvent('TICKET_HISTORY_FILTER_ENABLE_PRODUCTS');
    setFilter({ fromDate, toDate, products });
    navigation.goBack();
  };

  return (
    <NonCenteredSceneContainer>
      <ScrollView
        style={{ flex: 1 }}
        contentContainerStyle={[columnWith(24), { padding: 24, paddingBottom: 14 }]}
      >
        <Label bold>{t('ticket_history_filter_from_label')}</Label>
        <DateFilter
          date={fromDate}
          defaultDate={lastMonth}
          onDateChange={setFromDate}
          onClear={() => setFromDate(undefined)}
        />
        <Label bold>{t('ticket_history_filter_to_label')}</Label>
        <DateFilter date={toDate} onDateChange={setToDate} onClear={() => setToDate(undefined)} />
        {all.length > 1 && (
          <View>
            <Row content="space-between">
              <Label bold>{t('ticket_history_filter_products_label')}</Label>
              {products && (
                <SafeTouchable accessibilityRole="button" hitSlop={12} onPress={() => setProducts(undefined)}>
                  <Label color="font.highlightColor">{t('ticket_history_select_everything')}</Label>
                </SafeTouchable>
              )}
            </Row>
            {all.map(product => (
              <ProductSwitch
                key={product.id}
                productInfo={product}
                selected={isSelected(products, product)}
                onValueChange={isOn => setProducts(withProduct(products, all, product, isOn))}
              />
            ))}
            {hasNone && <Text color="font.redColor">{t('ticket_history_filter_atleast_one_product')}</Text>}
          </View>
        )}
      </ScrollView>
      <View style={foot}>
        <Button text={t('ticket_history_filter_apply_button')} disabled={hasNone} onPress={apply} />
      </View>
    </NonCenteredSceneContainer>
  );
};
