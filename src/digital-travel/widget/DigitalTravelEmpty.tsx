import { Button } from '@/shared/Button';
import { Card } from '@/shared/Card';
import { Text } from '@/shared/Text';

interface Props {
  message: string;
  buttonTitle: string;
  onPress: () => void;
}

/** A message with a button for the next step. */
export const DigitalTravelEmpty = ({ message, buttonTitle, onPress }: Props) => (
  <Card style={{ gap: 12, padding: 16 }}>
    <Text style={{ textAlign: 'center' }}>{message}</Text>
    <Button text={buttonTitle} onPress={onPress} />
  </Card>
);
