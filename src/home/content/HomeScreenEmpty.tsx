import styled, { useTheme } from 'styled-components/native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { Add } from '@/shared/homeIcons';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { Picture } from '@/shared/Picture';
import { t } from '@/utils/translate';

const Frame = styled.View`
  align-items: center;
  gap: 16px;
  margin: 8px;
  padding: 24px 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** Shown when there are no widgets. */
export const HomeScreenEmpty = () => {
  const { button } = useTheme();
  const navigate = useNavigate();
  return (
    <Frame>
      <Picture name="lightBulb" style={{ width: 100, height: 103 }} />
      <PartialBoldText content={t('widget_empty_state')} style={{ textAlign: 'center' }} />
      <Button
        type="secondary"
        text={t('widget_empty_state_button')}
        icon={<Add large tintColor={button.secondary.text} />}
        onPress={() => navigate(Screens.EDIT_HOMESCREEN)}
      />
    </Frame>
  );
};
