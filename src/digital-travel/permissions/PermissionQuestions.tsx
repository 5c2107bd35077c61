import { useState } from 'react';
import { BluetoothModal } from '@/beacons/BluetoothModal';
import { dialogClosed } from '@/shared/dialogClosed';
import { LocationModal } from '@/shared/LocationModal';
import { t, type TextKey } from '@/utils/translate';

/** The missing permission. A new request replaces the one before. */
export interface Question {
  kind: 'bluetooth' | 'location';
  goOn: () => void;
  turnBack: () => void;
}

const reasons: TextKey[] = [
  'digital_travel_modal_bullet1',
  'digital_travel_modal_bullet2',
  'digital_travel_modal_bullet3',
];

/** The dialogs for permissions that boarding needs. */
export const PermissionQuestions = ({ question }: { question?: Question }) => {
  const [answered, setAnswered] = useState<Question>();
  const open = question === answered ? undefined : question?.kind;

  const answer = (next: keyof Omit<Question, 'kind'>) => async () => {
    if (!question || question === answered) return;
    setAnswered(question);
    await dialogClosed();
    question[next]();
  };
  const goOn = () => void answer('goOn')();
  const turnBack = () => void answer('turnBack')();

  return (
    <>
      <BluetoothModal
        title={t('digital_travel_modal_title')}
        bullets={reasons}
        isVisible={open === 'bluetooth'}
        onCloseBluetoothModal={turnBack}
        onBluetoothOk={goOn}
      />
      <LocationModal
        isVisible={open === 'location'}
        onCloseLocationModal={turnBack}
        onLocationOk={goOn}
        bullets={[t('digital_travel_location_modal_bullet')]}
      />
    </>
  );
};
