import { View } from 'react-native';
import styled from 'styled-components/native';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { format, safeParseISO } from '@/utils/dateUtils';
import { getLocaleForLanguage, t } from '@/utils/translate';
import { NoRoutesFoundCard } from './NoRoutesFoundCard';
import { areSamePlace, type Ends } from './searchRequest';

interface Props {
  ends?: Ends;
  error?: unknown;
  onSearchAgain: () => void;
  onLocateAgain: () => void;
}

const Card = styled.View`
  margin: 12px 24px;
  padding: 16px;
  align-items: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const centred = { textAlign: 'center' } as const;

const useReason = ({ ends, error, onSearchAgain, onLocateAgain }: Props) => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  if (ends && areSamePlace(ends)) {
    return (
      <ErrorNotice
        fullWidth
        showIcon={false}
        title={t('error_title_no_routes')}
        error="no-results-same-departure-arrival"
      />
    );
  }
  const tooFar = getErrorWithCode(error, 'ROUTEPLANNER_DATE_TOO_FAR_IN_FUTURE');
  if (tooFar) {
    const meta = tooFar.extensions?.meta as { maxDate?: string } | undefined;
    const maxDate = safeParseISO(meta?.maxDate);
    const locale = getLocaleForLanguage(language);
    return (
      <Text style={centred}>
        {maxDate
          ? t('routeplanner_date_too_far_in_future_error', {
              date: format(maxDate, 'EEEE dd MMMM yyyy', { locale }),
            })
          : t('error_description_bad_request')}
      </Text>
    );
  }
  if (error) {
    return (
      <ErrorNotice
        fullWidth
        showRetryIcon
        showIcon={false}
        title={t('error_title')}
        error="bad-request"
        retry={onSearchAgain}
      />
    );
  }
  if (!ends) {
    return (
      <ErrorNotice
        fullWidth
        showRetryIcon
        showIcon={false}
        title={t('error_title_no_routes')}
        error="no-location-found"
        retry={onLocateAgain}
      />
    );
  }
  return <NoRoutesFoundCard />;
};

/** Explains why there are no routes, and suggests what to do. */
export const EmptyResults = (props: Props) => {
  const reason = useReason(props);
  return (
    <View style={columnWith(24)}>
      <Card accessibilityLiveRegion="polite">{reason}</Card>
    </View>
  );
};
