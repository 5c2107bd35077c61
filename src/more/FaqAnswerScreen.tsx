import { useCallback, useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { getFAQMessage } from '@/content/contentfulApi';
import type { ScreenProps } from '@/navigation/navigation';
import { PlainCard } from '@/shared/Card';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';
import { logEvent } from '@/telemetry/analytics';
import { Answer } from './help/Answer';
import { useContent } from './help/useContent';

const Page = styled.View`
  width: 100%;
  max-width: ${columnWidth(16)}px;
  align-self: center;
  padding: 16px;
`;

/** A question and its answer; passed by the list, or loaded for a link. */
export const FaqAnswerScreen = ({ route: { params } }: ScreenProps<'FaqAnswer' | 'FaqAnswerModal'>) => {
  const given = params.mode === 'item' ? params.item : undefined;
  // Links can contain any mode, but only this one has an id.
  const id = params.mode === 'id' ? params.id : undefined;

  const ask = useCallback(async () => {
    if (given) return given;
    if (!id) throw new Error('The link names no question');
    return getFAQMessage(id);
  }, [given, id]);
  const { loading, data = given, retry } = useContent(ask);

  const logView = useEffectEvent(() => {
    if (id) void logEvent('VIEW_FAQ_ANSWER_BY_ID', { faqId: id });
    if (given) void logEvent('VIEW_FAQ_ANSWER_BY_DETAIL', { faqId: given.uuid });
  });
  useEffect(() => logView(), []);

  const content = () => {
    if (data) return <Answer item={data} />;
    if (loading) return <LoadingIndicator />;
    return (
      <PlainCard>
        <ErrorNotice error="unknown-error" showIcon={false} retry={id ? retry : undefined} />
      </PlainCard>
    );
  };
  return (
    <NonCenteredSceneContainer>
      <ScrollView>
        <Page>{content()}</Page>
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
