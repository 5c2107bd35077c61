import { View } from 'react-native';
import styled from 'styled-components/native';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const Screen = styled.View`
  align-self: center;
  justify-content: center;
  width: 281px;
  height: 264px;
  margin: 16px 0;
  padding: 20px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.tooltip.overlayColor};
`;

const Card = styled.View`
  gap: 10px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.carouselModal.background};
`;

const Line = styled.View`
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.skeleton.background};
`;

const Button = styled.View`
  margin-top: 8px;
  padding: 10px;
  border-radius: 8px;
  align-items: center;
  background-color: ${({ theme }) => theme.button.primary.background};
`;

/** An example of the pop-up to which the setting applies. */
export const PopupExample = () => (
  <Screen {...accessibilityProps({ accessibilityElementsHidden: true })}>
    <Card>
      <Text bold numberOfLines={2}>
        {t('change_stop_event_active_title')}
      </Text>
      <View style={{ gap: 8 }}>
        <Line style={{ width: '100%' }} />
        <Line style={{ width: '92%' }} />
        <Line style={{ width: '60%' }} />
      </View>
      <Button>
        <Text small bold color="button.primary.text">
          {t('announcements_carousel_more_info')}
        </Text>
      </Button>
    </Card>
  </Screen>
);
