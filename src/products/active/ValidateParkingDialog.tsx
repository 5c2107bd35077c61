import { useState } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';
import { containsErrorCode } from '@/backend/graphqlErrorCodes';
import { ActiveProductsDocument, useValidateLicensePlateMutation } from '@/backend/graphqlOperations';
import { dismissKeyboard } from '@/device/keyboard';
import { Alert } from '@/shared/Alert';
import { dialogClosed } from '@/shared/dialogClosed';
import { Markdown } from '@/shared/Markdown';
import { productsActions, productsSelectors } from '@/shop/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { PlateField } from './PlateField';

interface Props {
  visible: boolean;
  ticketUuid: string;
  onDialogClose: () => void;
  /** Called when the number plate was accepted. */
  onValidationConfirmed: () => void;
}

const MAX_RETRIES = 4;

type Step = 'entry' | 'unknown' | 'not_found';

/** Asks for the number plate of a parked car, for which the barrier then opens automatically. */
export const ValidateParkingDialog = ({
  visible,
  ticketUuid,
  onDialogClose,
  onValidationConfirmed,
}: Props) => {
  const dispatch = useAppDispatch();
  const savedPlate = useAppSelector(productsSelectors.getSavedLicensePlate);
  const [validate, { loading }] = useValidateLicensePlateMutation({
    refetchQueries: [{ query: ActiveProductsDocument }],
  });
  const [plate, setPlate] = useState(savedPlate);
  const [step, setStep] = useState<Step | undefined>('entry');
  const [retries, setRetries] = useState(0);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    setStep('entry');
    setPlate(savedPlate);
  }

  const moveTo = async (next: Step) => {
    setStep(undefined);
    await dialogClosed();
    setStep(next);
  };

  const confirm = async () => {
    if (!plate) return moveTo('unknown');
    // Saved even if it is rejected now: usually it is accepted a minute later.
    dispatch(productsActions.setSavedLicensePlate(plate));
    dismissKeyboard();
    try {
      await validate({ variables: { input: { licensePlate: plate, ticketUuid } } });
    } catch (error) {
      const isMissing = containsErrorCode(error, 'LICENSE_PLATE_REGISTRATION_NOT_FOUND');
      return moveTo(isMissing ? 'not_found' : 'unknown');
    }
    onValidationConfirmed();
  };

  const giveUp = () => {
    dismissKeyboard();
    onDialogClose();
  };
  const retry = () => {
    dismissKeyboard();
    setRetries(retries + 1);
    void moveTo('entry');
  };

  const mayRetry = retries < MAX_RETRIES;
  return (
    <>
      <Alert
        visible={visible && step === 'entry'}
        title={t('park_and_ride_confirm_parking_ticket_header')}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={onDialogClose}
        actionButtonText={t('park_and_ride_confirm_parking_ticket_validate')}
        actionButtonOnPress={() => void confirm()}
        loading={loading}
      >
        <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : undefined}>
          <Markdown light content={t('park_and_ride_confirm_parking_ticket_description')} />
          <PlateField plate={plate ?? ''} onChange={setPlate} />
        </KeyboardAvoidingView>
      </Alert>
      <Alert
        visible={visible && step === 'unknown'}
        title={t('park_and_ride_error_unknown_error_title')}
        description={t('park_and_ride_error_unknown_error_description')}
        cancelButtonText={mayRetry ? t('cancel') : undefined}
        cancelButtonOnPress={giveUp}
        actionButtonText={t(mayRetry ? 'try_again' : 'ok')}
        actionButtonOnPress={mayRetry ? retry : giveUp}
      />
      <Alert
        visible={visible && step === 'not_found'}
        title={t('park_and_ride_error_not_found_title')}
        description={t('park_and_ride_error_not_found_description')}
        cancelButtonOnPress={giveUp}
        actionButtonText={t('ok')}
        actionButtonOnPress={giveUp}
      />
    </>
  );
};
