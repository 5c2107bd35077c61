import { QUVA, Ravelo, WOV, ZERL } from '@/shared/moreIcons';

const icons = { 629852: Ravelo, 308602: ZERL, 639653: QUVA, 308687: WOV };

interface Props {
  /** The first six digits of the issuer's cards. */
  providerId: string;
  size?: number;
}

export const ProviderIcon = ({ providerId, size = 32 }: Props) => {
  const Icon = icons[providerId as unknown as keyof typeof icons];
  return Icon ? <Icon style={{ width: size, height: size }} /> : null;
};
