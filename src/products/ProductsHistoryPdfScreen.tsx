import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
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
import { downloadPDF } from './productsHistoryHelpers';

const Failure = styled.View`
  width: 90%;
  padding: 16px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** The chosen tickets as a document, to be kept or sent on. */
export const ProductsHistoryPdfScreen = ({ navigation, route }: ScreenProps<'ProductsHistoryPdf'>) => {
  const theme = useTheme();
  const { productIds } = route.params;
  const [isLoading, setLoading] = useState(true);
  const [path, setPath] = useState<string>();

  const load = async () => {
    setPath(undefined);
    setLoading(true);
    setPath(await downloadPDF(productIds).catch(() => undefined));
    setLoading(false);
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  useLayoutEffect(() => {
    const share = () => {
      if (!path) return;
      void logEvent('PRESS_TICKET_HISTORY_SHARE_PDF');
      const title = t('ticket_history_export_label', { amount: productIds.length });
      // Whoever changes their mind sees the document again, which is answer enough.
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
      {!path && isLoading && <LoadingIndicator />}
      {!path && !isLoading && (
        <Failure>
          <ErrorNotice
            fullWidth
            showIcon={false}
            title={t('ticket_history_export_error_title')}
            error="pdf-export-failed"
            retry={load}
          />
        </Failure>
      )}
    </SceneContainer>
  );
};
