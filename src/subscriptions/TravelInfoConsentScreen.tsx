import { useRef } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import {
  PersonalTravelInformationSetting,
  type PersonalTravelInformationSettingHandle,
} from '@/consents/PersonalTravelInformationSetting';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SceneContainer } from '@/shared/SceneContainer';
import { column, sideBySide } from '@/shared/styleUtil';
import { t } from '@/utils/translate';

const Bar = styled.View`
  width: 100%;
  padding: 16px 24px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** Shown after a card was linked: asks for consent to notifications about the traveller's usual lines and stops. */
export const TravelInfoConsentScreen = () => {
  const navigate = useNavigate();
  const setting = useRef<PersonalTravelInformationSettingHandle>(null);
  const answer = async (isGiven: boolean) => {
    await setting.current?.setPersonalizedTravelConsent(isGiven);
    navigate(Screens.MY_PRODUCTS, { linkPivexSuccessRedirect: true });
  };
  return (
    <SceneContainer>
      <ProductsHeader
        title={t('personal_travel_information_title')}
        contentContainerStyle={{ paddingHorizontal: 8 }}
      >
        <PersonalTravelInformationSetting ref={setting} mode="LINK_PIVEX" />
      </ProductsHeader>
      <Bar>
        <View style={[column, { flexDirection: 'row', flexWrap: 'wrap', gap: 12 }]}>
          <Button
            type="secondary"
            text={t('personal_travel_information_decline')}
            accessibilityHint={t('acc_personal_travel_information_decline')}
            onPress={() => void answer(false)}
            style={sideBySide}
          />
          <Button
            text={t('personal_travel_information_accept')}
            accessibilityHint={t('acc_personal_travel_information_accept')}
            onPress={() => void answer(true)}
            style={sideBySide}
          />
        </View>
      </Bar>
    </SceneContainer>
  );
};
