import { useState } from 'react';
import styled from 'styled-components/native';
import { restart } from '@/device/updates';
import { showFeedbackDialog } from '@/telemetry/analytics';
import { t, type TextKey } from '@/utils/translate';
import { Button } from './Button';
import { getRequestFault } from './errorMessages';
import { ExpiryWarning } from './icons';
import { Text } from './Text';

interface Props {
  title: string;
  message: string;
  buttonText: string;
  /** The id of the error report, which travellers can quote. */
  errorCode?: string;
}

const Page = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.screen.background};
`;

const Column = styled.View`
  width: 90%;
  max-width: 480px;
  align-items: center;
`;

const Line = styled(Text)`
  text-align: center;
`;

/** A full page for errors after which the app can't continue. */
export const ErrorMessage = ({ title, message, buttonText, errorCode }: Props) => {
  const [fault, setFault] = useState<TextKey>();
  const report = () => {
    setFault(undefined);
    showFeedbackDialog().catch(error => setFault(getRequestFault(error)));
  };
  return (
    <Page accessibilityRole="alert">
      <Column>
        <ExpiryWarning style={{ width: 30, height: 30, marginBottom: 16 }} />
        <Line large bold style={{ marginBottom: 12 }}>
          {title}
        </Line>
        <Line style={{ marginBottom: 12 }}>{message}</Line>
        {errorCode && <Line style={{ marginBottom: 24 }}>{`error code: ${errorCode}`}</Line>}
        <Button style={{ width: '100%' }} text={buttonText} onPress={() => void restart()} />
        <Button style={{ width: '100%', marginTop: 25 }} text={t('report_crash')} onPress={report} />
        {fault && (
          <Line accessibilityRole="alert" style={{ marginTop: 12 }}>
            {t(fault)}
          </Line>
        )}
      </Column>
    </Page>
  );
};
