import { View } from 'react-native';
import { getFAQMessages } from '@/content/contentfulApi';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { PlainCard } from '@/shared/Card';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { HelpCard } from './HelpCard';
import { useContent } from './useContent';

const widths = [260, 200, 240, 220];

/** Frequent questions from the content service. An empty answer counts as an error. */
export const Questions = () => {
  const navigate = useNavigate();
  const { loading, data, retry } = useContent(getFAQMessages);
  if (loading) {
    return widths.map(width => (
      <PlainCard key={width}>
        <SkeletonPlaceholder>
          <View style={{ width, maxWidth: '100%', height: 20, borderRadius: 4 }} />
        </SkeletonPlaceholder>
      </PlainCard>
    ));
  }
  if (!data?.length) {
    return (
      <PlainCard>
        <ErrorNotice error="unknown-error" showIcon={false} retry={retry} />
      </PlainCard>
    );
  }
  return data.map(item => (
    <HelpCard
      key={item.uuid}
      text={getPropertyForLanguage(item.title)}
      accessibilityHint={t('acc_help_and_contact_faq_question_hint')}
      onPress={() => navigate(Screens.FAQ_ANSWER, { mode: 'item', item })}
    />
  ));
};
