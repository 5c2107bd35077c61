import styled from 'styled-components/native';
import { MAIL_PREFERENCES_ADDRESS } from '@/config/buildConfig';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { PlainCard } from '@/shared/Card';
import { Row } from '@/shared/layout';
import { ArrowOnSquareExternal, Mail, PersonalisedNotifications } from '@/shared/moreIcons';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

export const Page = styled.View`
  gap: 16px;
  padding: 16px;
`;

const Header = styled.View`
  height: 150px;
  align-items: center;
  justify-content: center;
`;

export const BellHeader = () => (
  <Header {...accessibilityProps({ accessibilityElementsHidden: true })}>
    <PersonalisedNotifications style={{ width: 100, height: 100 }} />
  </Header>
);

const Card = styled(PlainCard)`
  gap: 12px;
`;

const Way = styled(Row)`
  gap: 12px;
`;

const MailLink = styled(SafeTouchable)`
  flex: 1;
`;

/** The channels: notifications and e-mail. */
export const Ways = () => (
  <Card>
    <Text medium>{t('personal_travel_information_how_do_i_get_notifications')}</Text>
    <Way>
      <PersonalisedNotifications large />
      <Text style={{ flex: 1 }}>{t('personal_travel_information_using_app')}</Text>
    </Way>
    <Way>
      <Mail large />
      <MailLink accessibilityRole="link" onPress={() => void openInAppBrowser(MAIL_PREFERENCES_ADDRESS)}>
        <Row>
          <Text style={{ flexShrink: 1 }}>
            {t('personal_travel_information_using_email_part_1')}
            <Text underline>{t('personal_travel_information_using_email_part_2')}</Text>
            {t('personal_travel_information_using_email_part_3')}{' '}
          </Text>
          <ArrowOnSquareExternal small />
        </Row>
      </MailLink>
    </Way>
  </Card>
);
