import { useEffect } from 'react';
import { TabSwitch } from '@/shared/TabSwitch';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

type ProductsTab = 'products' | 'pivex';

interface Props {
  tab: ProductsTab;
  setTab: (tab: ProductsTab) => void;
}

export const ProductsSwitch = ({ tab, setTab }: Props) => {
  useEffect(
    () => void logEvent(tab === 'pivex' ? 'SHOW_PRODUCTS_TAB_PIVEX' : 'SHOW_PRODUCTS_TAB_TICKETS'),
    [tab],
  );
  return (
    <TabSwitch
      tabs={[
        { id: 'products', title: t('products_switch_my_products') },
        { id: 'pivex', title: t('products_switch_pivex') },
      ]}
      selected={tab}
      onSelect={setTab}
    />
  );
};
