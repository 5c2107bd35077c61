import styled from 'styled-components/native';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const texts = {
  'no-announcements': 'announcements_empty',
  'no-impacted-lines': 'announcements_no_impacted_lines',
  'no-canceled-stops': 'announcements_no_canceled_stops',
  'no-replacement-or-temporary-stops': 'announcements_no_replacement_or_temporary_stops',
} as const;

interface Props {
  announcement: keyof typeof texts;
  showTopBorderRadius?: boolean;
  showBottomBorderRadius?: boolean;
  addBottomMargin?: boolean;
}

const Box = styled.View`
  margin: 0 16px;
  padding: 24px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** Shown instead of an empty list. */
export const AnnouncementMessage = ({
  announcement,
  showTopBorderRadius = true,
  showBottomBorderRadius = true,
  addBottomMargin = true,
}: Props) => {
  const top = showTopBorderRadius ? 8 : 0;
  const bottom = showBottomBorderRadius ? 8 : 0;
  return (
    <Box
      style={{
        borderTopLeftRadius: top,
        borderTopRightRadius: top,
        borderBottomLeftRadius: bottom,
        borderBottomRightRadius: bottom,
        marginBottom: addBottomMargin ? 16 : 0,
      }}
    >
      <Text style={{ textAlign: 'center' }}>{t(texts[announcement])}</Text>
    </Box>
  );
};
