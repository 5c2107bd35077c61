import styled, { useTheme } from 'styled-components/native';
import { Glyph } from './Glyph';
import { mdiDotsVertical } from './glyphs';
import { HeaderFavoriteIcon } from './HeaderFavoriteIcon';
import { Row } from './layout';
import { SafeTouchable } from './SafeTouchable';
import { t } from '@/utils/translate';
import { memoised } from './memoised';

interface Props {
  noFavoriteIcon?: boolean;
  isFavorited?: boolean;
  isFavoriteLoading?: boolean;
  onFavoritePress?: () => void;
  noExtraOptions?: boolean;
  onExtraPress?: () => void;
}

const Buttons = styled(Row)`
  padding-top: 2px;
`;

const Dots = styled(SafeTouchable)`
  width: 22px;
  height: 22px;
`;

/** The buttons on the right of a header: favorite, and a menu. */
export const HeaderOptions = memoised(
  ({
    noFavoriteIcon,
    isFavorited,
    isFavoriteLoading,
    onFavoritePress,
    noExtraOptions,
    onExtraPress,
  }: Props) => {
    const theme = useTheme();
    return (
      <Buttons>
        {!noFavoriteIcon && (
          <HeaderFavoriteIcon
            isFavorited={isFavorited}
            isFavoriteLoading={isFavoriteLoading}
            onPress={onFavoritePress}
          />
        )}
        {!noExtraOptions && (
          <Dots
            accessibilityRole="button"
            accessibilityLabel={t('acc_three_dots')}
            hitSlop={12}
            onPress={onExtraPress}
          >
            <Glyph name={mdiDotsVertical} size={22} color={theme.font.defaultColor} />
          </Dots>
        )}
      </Buttons>
    );
  },
);
HeaderOptions.displayName = 'HeaderOptions';
