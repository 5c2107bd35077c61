import { useState } from 'react';
import { HelpWizard } from '@/shared/HelpWizard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { TicketHistoryHelpDialog } from './TicketHistoryHelpDialog';
import { helpSteps } from './helpSteps';

/** On the first visit a dialog tells what the history can do; who wants to know more gets a wizard. */
export const Help = () => {
  const dispatch = useAppDispatch();
  const hasSeenHelp = useAppSelector(preferencesSelectors.hasSeenTicketHistoryHelp);
  const [step, setStep] = useState<'none' | 'pending' | 'shown'>('none');
  const answer = (event: string) => {
    void logEvent(event);
    dispatch(preferencesActions.setHasSeenTicketHistoryHelp(true));
  };
  const close = (event: string) => {
    void logEvent(event);
    setStep('none');
  };

  return (
    <>
      <TicketHistoryHelpDialog
        visible={!hasSeenHelp}
        onWizardStart={() => {
          answer('PRESS_TICKET_HISTORY_START_WIZARD');
          setStep('pending');
        }}
        onDialogClose={() => answer('PRESS_TICKET_HISTORY_CANCEL_WIZARD')}
        // A phone shows one thing over the screen at a time.
        onModalHide={() => step === 'pending' && setStep('shown')}
      />
      <HelpWizard
        visible={step === 'shown'}
        steps={helpSteps()}
        // Spelled so in all figures.
        onCompletePress={() => close('PRESS_TICKET_HISTORY_WIZARD_SUCCESFUL')}
        onDismissPress={() => close('PRESS_TICKET_HISTORY_WIZARD_CLOSED')}
      />
    </>
  );
};
