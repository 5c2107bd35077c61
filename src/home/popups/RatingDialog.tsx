import styled, { useTheme } from 'styled-components/native';
import { Dialog } from '@/shared/Dialog';
import { Row } from '@/shared/layout';
import { ThumbsDownBlack, ThumbsUpBlack } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onThumbsUp: () => void;
  onThumbsDown: () => void;
  onClose: () => void;
}

const Title = styled(Text)`
  margin: 16px 0 0 16px;
`;

const Question = styled(Text)`
  padding: 12px 16px 20px;
`;

const Answers = styled(Row)`
  padding: 0 16px 16px;
  gap: 12px;
`;

const Answer = styled(SafeTouchable)<{ $color: string }>`
  flex: 1;
  height: 44px;
  border-radius: 8px;
  align-items: center;
  justify-content: center;
  background-color: ${({ $color }) => $color};
`;

export const RatingDialog = ({ visible, onThumbsUp, onThumbsDown, onClose }: Props) => {
  const { green, red } = useTheme().inAppRating;
  const answers = [
    { Thumb: ThumbsUpBlack, color: green, label: t('acc_thumbs_up'), onPress: onThumbsUp },
    { Thumb: ThumbsDownBlack, color: red, label: t('acc_thumbs_down'), onPress: onThumbsDown },
  ];
  return (
    <Dialog visible={visible} onDialogClose={onClose}>
      <Dialog.Header>
        <Title XL bold accessibilityRole="header">
          {t('in_app_rating_dialog_title')}
        </Title>
      </Dialog.Header>
      <Dialog.Content>
        <Question>{t('in_app_rating_dialog_content')}</Question>
      </Dialog.Content>
      <Dialog.Footer>
        <Answers>
          {answers.map(({ Thumb, color, label, onPress }) => (
            <Answer
              key={label}
              accessibilityRole="button"
              accessibilityLabel={label}
              onPress={onPress}
              $color={color}
            >
              <Thumb large tintColor="white" />
            </Answer>
          ))}
        </Answers>
      </Dialog.Footer>
    </Dialog>
  );
};
