import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { Glyph } from './Glyph';
import { mdiCircleSmall } from './glyphs';
import { Text } from './Text';

interface Props {
  /** Must be unique, since they are used as keys. */
  bullets: string[];
  bulletIcon?: ReactElement;
  textRegular?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const DOT_SIZE = 30;

const List = styled.View`
  width: 100%;
  gap: 16px;
`;

const Item = styled.View`
  width: 100%;
  flex-direction: row;
`;

const IconBox = styled.View`
  margin-right: 18px;
`;

/** Centred on the first line of the text. */
const Dot = styled(Glyph)`
  margin: ${({ theme }) => (theme.font.size.default.line - DOT_SIZE) / 2}px 0;
  left: -10px;
`;

const Words = styled(Text)<{ $afterDot: boolean }>`
  flex: 1;
  left: ${({ $afterDot }) => ($afterDot ? '-10px' : '0')};
`;

export const BulletList = ({
  bullets,
  bulletIcon,
  textRegular = false,
  itemStyle,
  containerStyle,
}: Props) => {
  const theme = useTheme();
  return (
    <List style={containerStyle}>
      {bullets.map((bullet, index) => {
        const item = (
          <Item key={bullet} style={itemStyle}>
            {bulletIcon ? (
              <IconBox>{bulletIcon}</IconBox>
            ) : (
              <Dot name={mdiCircleSmall} size={DOT_SIZE} color={theme.bullet.icon} accessible={false} />
            )}
            <Words
              light={!textRegular}
              regular={textRegular}
              $afterDot={!bulletIcon}
              accessibilityLabel={bullet.toLowerCase()}
            >
              {bullet}
            </Words>
          </Item>
        );
        return index ? item : <AccessibilityFocuser key={bullet}>{item}</AccessibilityFocuser>;
      })}
    </List>
  );
};
