import { Component, type ReactNode } from 'react';
import styled from 'styled-components/native';
import { Button } from '@/shared/Button';
import { SceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';
import { newErrorId, nonFatalErrorHandler } from '@/telemetry/reportFault';
import { t } from '@/utils/translate';

interface Props {
  /** Undefined on the first screen of a tab. */
  onBack?: () => void;
  /** When this changes, the screen is rendered again. */
  subject: unknown;
  children: ReactNode;
}

interface State {
  errorId?: string;
  failedFor?: unknown;
}

const Line = styled(Text)`
  text-align: center;
`;

const Column = styled.View`
  flex: 1;
  align-self: center;
  justify-content: center;
  gap: 12px;
  width: 90%;
  max-width: 480px;
`;

/** Shows an error in place of the screen that has caused it, so that the rest of the app still works. */
export class ScreenBoundary extends Component<Props, State> {
  override state: State = {};

  static getDerivedStateFromError = (): State => ({ errorId: newErrorId('cdc') });

  static getDerivedStateFromProps = ({ subject }: Props, { errorId, failedFor }: State): State | null => {
    if (!errorId) return { failedFor: subject };
    return failedFor === subject ? null : { errorId: undefined, failedFor: subject };
  };

  override componentDidCatch(error: unknown) {
    nonFatalErrorHandler(error, this.state.errorId!);
  }

  override render() {
    const { errorId } = this.state;
    const { onBack, children } = this.props;
    if (!errorId) return children;
    return (
      <SceneContainer>
        <Column accessibilityRole="alert">
          <Line large bold>
            {t('error_title')}
          </Line>
          <Line mini>{`error code: ${errorId}`}</Line>
          <Button text={t('try_again')} onPress={() => this.setState({ errorId: undefined })} />
          {onBack && <Button type="secondary" text={t('back')} onPress={onBack} />}
        </Column>
      </SceneContainer>
    );
  }
}
