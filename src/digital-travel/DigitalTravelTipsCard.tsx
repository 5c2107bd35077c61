import { useEffect, useState } from 'react';
import type { TravelState } from '@/backend/graphqlOperations';
import { getDigitalTravelTips, type DigitalTravelTips } from '@/content/contentfulApi';
import { Button } from '@/shared/Button';
import { Markdown } from '@/shared/Markdown';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { createLogger } from '@/utils/logger';
import { MessageFrame } from './activation/MessageFrame';

const logger = createLogger('DigitalTravelTips');

interface Props {
  travelState: { data?: { travelState?: TravelState | null } };
}

/** Tips for new users of digital boarding, until dismissed. */
export const DigitalTravelTipsCard = ({ travelState }: Props) => {
  const dispatch = useAppDispatch();
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const wasDismissed = useAppSelector(preferencesSelectors.getHasDismissedDigitalTravelTips);
  const [tips, setTips] = useState<DigitalTravelTips>();
  const isWanted = Boolean(travelState.data?.travelState?.linkedPivexCardNumber) && !wasDismissed;

  useEffect(() => {
    if (!isWanted) return;
    getDigitalTravelTips().then(setTips, error => logger.debug('There are no tips', error));
  }, [isWanted]);
  if (!isWanted || !tips) return null;

  const dismiss = () => dispatch(preferencesActions.setHasDismissedDigitalTravelTips(true));
  const button = tips.button[language];
  return (
    <MessageFrame title={tips.title[language] ?? ''} onDismiss={dismiss}>
      <Markdown light content={tips.description[language] ?? ''} />
      {button && <Button text={button} onPress={dismiss} />}
    </MessageFrame>
  );
};
