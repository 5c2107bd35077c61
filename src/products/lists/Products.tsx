import { useContext, useEffect } from 'react';
import { JointTicketsContext } from '@/shop/jointTickets';
import { productsActions, productsSelectors } from '@/shop/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { registerTicketPresence } from '@/telemetry/airship';
import { useTotalActiveTickets } from '../productsHooks';
import { ActiveSection } from './ActiveSection';
import { BoughtSection } from './BoughtSection';

interface Props {
  scrollToTop: () => void;
  refreshTickets: () => void;
}

/** All tickets of the traveller. */
export const Products = ({ scrollToTop, refreshTickets }: Props) => {
  const dispatch = useAppDispatch();
  const joint = useContext(JointTicketsContext);
  const activeCount = useTotalActiveTickets() + joint.activeCount;
  const hasFailed = joint.activeTicketsAre === 'failed';
  const prediction = useAppSelector(productsSelectors.getActiveProductsPrediction);
  const boughtProducts = useAppSelector(productsSelectors.getBoughtProducts);

  // Active tickets are at the top: travellers who have one probably want to show it.
  useEffect(() => {
    if (!activeCount && !prediction && !hasFailed) return;
    scrollToTop();
    dispatch(productsActions.setIsActiveProductsExpanded(true));
  }, [activeCount, prediction, hasFailed, scrollToTop, dispatch]);

  useEffect(() => registerTicketPresence(boughtProducts), [boughtProducts]);

  return (
    <>
      <ActiveSection refreshTickets={refreshTickets} />
      <BoughtSection refreshTickets={refreshTickets} onErrorRetry={refreshTickets} />
    </>
  );
};
