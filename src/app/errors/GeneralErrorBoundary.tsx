import { Component, type PropsWithChildren } from 'react';
import { handleScriptErrors } from '@/device/scriptErrors';
import { FeedbackForm } from '@/feedback/FeedbackForm';
import { ErrorMessage } from '@/shared/ErrorMessage';
import { fatalErrorHandler, newErrorId, nonFatalErrorHandler } from '@/telemetry/reportFault';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';

const logger = createLogger('GeneralErrorBoundary');

interface State {
  hasError: boolean;
  errorId: string;
}

/** Replaces the app by an error page after an uncaught error, until the app is restarted. */
export class GeneralErrorBoundary extends Component<PropsWithChildren, State> {
  override state: State = { hasError: false, errorId: '' };

  constructor(props: PropsWithChildren) {
    super(props);
    logger.info('wrapping error handler');
    handleScriptErrors(this.handleScriptError);
  }

  static getDerivedStateFromError = (): State => ({ hasError: true, errorId: newErrorId('cdc') });

  override componentDidCatch(error: unknown) {
    fatalErrorHandler(error, this.state.errorId);
  }

  private handleScriptError = (error: unknown, isFatal: boolean) => {
    logger.info('global error handler called', error, 'fatal:', isFatal);
    const errorId = newErrorId('geh');
    if (!isFatal) return nonFatalErrorHandler(error, errorId);
    this.setState({ hasError: true, errorId });
    fatalErrorHandler(error, errorId);
  };

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <>
        <ErrorMessage
          title={t('fatal_error_title')}
          message={t('fatal_error_message')}
          errorCode={this.state.errorId}
          buttonText={t('fatal_error_button')}
        />
        <FeedbackForm />
      </>
    );
  }
}
