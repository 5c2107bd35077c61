import type { HelpWizardStep } from '@/shared/HelpWizard';
import { t } from '@/utils/translate';
import { ChooseTickets } from './ChooseTickets';
import { ExportBar, ShareButton } from './pictures';

/** The steps for exporting tickets. */
export const helpSteps = (): HelpWizardStep[] => [
  {
    title: t('ticket_history_help_step1_title'),
    description: t('ticket_history_help_step1_description'),
    image: <ChooseTickets />,
    buttonText: t('ticket_history_help_step1_button'),
  },
  {
    title: t('ticket_history_help_step2_title'),
    description: t('ticket_history_help_step2_description'),
    image: <ExportBar />,
    caption: t('ticket_history_help_step2_caption'),
    buttonText: t('ticket_history_help_step2_button'),
  },
  {
    title: t('ticket_history_help_step3_title'),
    description: t('ticket_history_help_step3_description'),
    image: <ShareButton />,
    buttonText: t('ticket_history_help_step3_button'),
  },
];
