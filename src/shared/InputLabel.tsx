import { Text } from './Text';

interface Props {
  label: string;
  accessibilityLabel?: string;
}

export const InputLabel = ({ label, accessibilityLabel }: Props) => (
  <Text bold accessibilityLabel={accessibilityLabel} style={{ paddingBottom: 6 }}>
    {label}
  </Text>
);
