import styled, { useTheme } from 'styled-components/native';
import type { ScreenProps } from '@/navigation/navigation';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { PlainCard } from '@/shared/Card';
import { Content } from '@/shared/Content';
import { Markdown } from '@/shared/Markdown';
import { SceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { getPropertyForLanguage } from '@/utils/translate';

const MessageCard = styled(PlainCard)`
  width: 92%;
  max-width: ${columnWidth()}px;
`;

/** The complete text of an operator's message. */
export const MessageDetailScreen = ({ route }: ScreenProps<'MessageDetail'>) => {
  const theme = useTheme();
  const { title, description } = route.params.message;
  return (
    <SceneContainer>
      <Content>
        <MessageCard>
          <AccessibilityFocuser>
            <Text large bold accessibilityRole="header">
              {getPropertyForLanguage(title)}
            </Text>
          </AccessibilityFocuser>
          <Markdown
            content={getPropertyForLanguage(description)}
            style={{ link: { color: theme.font.highlightColor } }}
          />
        </MessageCard>
      </Content>
    </SceneContainer>
  );
};
