import { Component, type PropsWithChildren } from 'react';
import { handleScriptErrors } from '@/device/scriptErrors';
import { ErrorMessage } from '@/shared/ErrorMessage';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { randomUUID } from '@/utils/uuid';
import { fatalErrorHandler, nonFatalErrorHandler } from './errorHandler';

const logger = createLogger('GeneralErrorBoundary');

/** Short enough to be read out on the phone; the ending tells where the error was caught. */
const newErrorId = (ending: 'geh' | 'cdc') => randomUUID().replaceAll('-', '').slice(0, 10) + ending;

interface State {
  hasError: boolean;
  errorId: string;
}

/** Shows the error page in place of the app after an error that nothing else caught, until the app is restarted. */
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
      <ErrorMessage
        title={t('fatal_error_title')}
        message={t('fatal_error_message')}
        errorCode={this.state.errorId}
        buttonText={t('fatal_error_button')}
      />
    );
  }
}
