import { useEffect, useLayoutEffect, useState } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { Pdf } from '@/device/pdf';
import { shareFile } from '@/device/share';
import type { ScreenProps } from '@/navigation/navigation';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { Share } from '@/shared/moreIcons';
import { SceneContainer } from '@/shared/SceneContainer';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { downloadPDF } from './list/productsHistoryHelpers';

const Failure = styled.View`
  width: 90%;
  padding: 16px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** The selected tickets as a PDF, which can be shared. */
export const ProductsHistoryPdfScreen = ({ navigation, route }: ScreenProps<'ProductsHistoryPdf'>) => {
  const theme = useTheme();
  const { productIds } = route.params;
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState<{ of: number; path?: string }>();
  const isLoading = outcome?.of !== attempt;
  const path = isLoading ? undefined : outcome.path;

  useEffect(() => {
    let isWanted = true;
    const tell = (written?: string) => isWanted && setOutcome({ of: attempt, path: written });
    downloadPDF(productIds).then(tell, () => tell());
    return () => {
      isWanted = false;
    };
  }, [attempt, productIds]);

  useLayoutEffect(() => {
    const share = () => {
      if (!path) return;
      void logEvent('PRESS_TICKET_HISTORY_SHARE_PDF');
      const title = t('ticket_history_export_label', { amount: productIds.length });
      // Cancelling needs no message.
      shareFile(path, { mimeType: 'application/pdf', title }).catch(() => undefined);
    };
    navigation.setOptions({
      headerLeft: () => <CloseModalButton />,
      headerRight: () => (
        <Share
          large
          tintColor={theme.header.icon}
          accessible
          accessibilityRole="button"
          accessibilityLabel={t('acc_navigation_share_label')}
          accessibilityHint={t('acc_navigation_share_ticket_history')}
          disabled={!path}
          onPress={share}
          style={{ opacity: path ? 1 : 0.5 }}
        />
      ),
    });
  }, [navigation, path, productIds, theme]);

  return (
    <SceneContainer style={{ justifyContent: 'center' }}>
      {path && <Pdf path={path} />}
      {isLoading && <LoadingIndicator />}
      {!path && !isLoading && (
        <Failure>
          <ErrorNotice
            fullWidth
            showIcon={false}
            title={t('ticket_history_export_error_title')}
            error="pdf-export-failed"
            retry={() => setAttempt(attempt + 1)}
          />
        </Failure>
      )}
    </SceneContainer>
  );
};
