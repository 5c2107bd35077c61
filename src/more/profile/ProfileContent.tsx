import styled from 'styled-components/native';
import { getShowProfileIncomplete, identityActions } from '@/account/identity';
import type { ProfileResultQuery } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { ClickableCard } from '@/shared/Card';
import { ArrowRight, Favorite } from '@/shared/icons';
import { Section } from '@/shared/Section';
import { TicketPrice } from '@/shared/moreIcons';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { WarningBanner } from '@/shared/WarningBanner';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { Avatar } from './Avatar';
import { FavoriteRows } from './FavoriteRows';

const Column = styled.View`
  width: 100%;
  max-width: ${columnWidth(16)}px;
  align-self: center;
  gap: 16px;
  padding-bottom: 24px;
`;

const Account = styled.View`
  width: 100%;
  max-width: ${columnWidth()}px;
  align-self: center;
  align-items: center;
  gap: 4px;
  padding: 24px;
  background-color: ${({ theme }) => theme.screen.subtleBackground};
`;

const EditButton = styled(Button)`
  margin-top: 12px;
  border: 2px solid ${({ theme }) => theme.font.defaultColor};
`;

const Payment = styled(ClickableCard)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  margin: 0 16px;
`;

const Padded = styled.View`
  padding: 0 16px;
`;

type Profile = NonNullable<ProfileResultQuery['profile']>;

const isComplete = ({ person }: Profile) =>
  Boolean(person?.givenName && person.familyName && person.birthday);

/** The traveller's name and personal data, with links to cards and payment methods. */
export const ProfileContent = ({ profile }: { profile: Profile }) => {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const mayHint = useAppSelector(getShowProfileIncomplete);
  const { displayName, email } = profile;
  const edit = () => navigate(Screens.PROFILE_EDIT);
  return (
    <Column>
      <Account>
        <Avatar />
        {displayName ? (
          <Text large bold style={{ maxWidth: '100%' }}>
            {displayName}
          </Text>
        ) : null}
        {email ? (
          <Text bold={!displayName} light={Boolean(displayName)} style={{ maxWidth: '100%' }}>
            {email}
          </Text>
        ) : null}
        <EditButton type="tertiary" text={t('edit_data')} onPress={edit} />
      </Account>
      {mayHint && !isComplete(profile) && (
        <Padded>
          <WarningBanner
            titleText={t('profile_incomplete_title')}
            bodyText={t('profile_incomplete_description')}
            linkText={t('profile_incomplete_link')}
            onLinkPress={edit}
            onDismiss={() => dispatch(identityActions.setShowProfileIncomplete(false))}
          />
        </Padded>
      )}
      <Payment accessibilityRole="button" onPress={() => navigate(Screens.PAYMENT_METHODS_OVERVIEW)}>
        <TicketPrice large />
        <Text bold style={{ flex: 1 }}>
          {t('my_payment_methods')}
        </Text>
        <ArrowRight large />
      </Payment>
      <Section title={t('profile_my_favorites')} image={Favorite} expanded showHeaderAsCard>
        <FavoriteRows />
      </Section>
    </Column>
  );
};
