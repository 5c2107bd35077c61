import styled, { useTheme } from 'styled-components/native';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import type { Icon } from '@/shared/icons';
import { Replay, ShareProduct, TrashRed } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  onShareVoucherPressed: () => void;
  isShareVoucherLoading: boolean;
  onRevokeVoucherPressed: () => void;
  isRevokeVoucherLoading: boolean;
}

const Box = styled.View`
  padding: 4px 12px;
  border: 1px solid ${({ theme }) => theme.ticketComponent.default.dashColor};
  border-radius: 8px;
`;

const Row = styled.View`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const picture = { width: 24, height: 24 };

interface ActionProps {
  image: Icon;
  text: string;
  isRunning: boolean;
  onPress: () => void;
}

const Action = ({ image: Picture, text, isRunning, onPress }: ActionProps) => {
  const { highlightColor } = useTheme().font;
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={text}
      accessibilityState={{ busy: isRunning }}
      disabled={isRunning}
      onPress={onPress}
    >
      <Row>
        {isRunning ? <LoadingIndicator size={24} color={highlightColor} /> : <Picture style={picture} />}
        <Text medium color="font.highlightColor" style={{ flex: 1 }}>
          {text}
        </Text>
      </Row>
    </SafeTouchable>
  );
};

/** For a ticket whose transfer code was created: shares it again or withdraws it. */
export const TransferedProduct = ({
  onShareVoucherPressed,
  isShareVoucherLoading,
  onRevokeVoucherPressed,
  isRevokeVoucherLoading,
}: Props) => (
  <Box>
    <Row>
      <ShareProduct style={picture} />
      <Text small style={{ flex: 1 }}>
        {t('transfer_product_shared_message')}
      </Text>
    </Row>
    <Action
      image={Replay}
      text={t('transfer_product_resend_code')}
      isRunning={isShareVoucherLoading}
      onPress={onShareVoucherPressed}
    />
    <Action
      image={TrashRed}
      text={t('transfer_product_revoke_code')}
      isRunning={isRevokeVoucherLoading}
      onPress={onRevokeVoucherPressed}
    />
  </Box>
);
