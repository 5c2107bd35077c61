import { useState } from 'react';
import { HelpWizard } from '@/shared/HelpWizard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { TicketHistoryHelpDialog } from './TicketHistoryHelpDialog';
import { helpSteps } from './helpSteps';

/** On the first visit, a dialog explains the history and offers a longer explanation. */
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
        // Phones can only show one modal at a time.
        onModalHide={() => step === 'pending' && setStep('shown')}
      />
      <HelpWizard
        visible={step === 'shown'}
        steps={helpSteps()}
        // Misspelt in all reports.
        onCompletePress={() => close('PRESS_TICKET_HISTORY_WIZARD_SUCCESFUL')}
        onDismissPress={() => close('PRESS_TICKET_HISTORY_WIZARD_CLOSED')}
      />
    </>
  );
};
