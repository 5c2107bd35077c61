import { CloseModalButton } from '@/shared/CloseModalButton';
import { HeaderFavoriteIcon } from '@/shared/HeaderFavoriteIcon';
import { ArrowRight } from '@/shared/icons';
import { LoadMoreButton } from '@/shared/LoadMoreButton';
import { AddBlack } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import type { Example } from '@/shared/Gallery';
import { Button } from '../SharedComponents';

export const buttons: Example[] = [
  {
    name: 'Button',
    states: {
      primary: <Button text="Plan a journey" />,
      secondary: <Button type="secondary" text="Show on the map" />,
      tertiary: <Button type="tertiary" text="Not now" />,
      destructive: <Button type="destructive" text="Delete account" />,
      'with an icon': <Button icon={<AddBlack large />} text="Add widget" />,
      'icon on the right': <Button type="secondary" icon={<ArrowRight />} iconRight text="Continue" />,
      disabled: <Button disabled text="Buy" />,
      loading: <Button loading />,
      'loading with a text': <Button loading loadingText="Paying…" />,
      success: <Button success successText="Saved" type="secondary" />,
      wide: <Button wide text="Sign in" style={{ width: '100%' }} />,
      'own content': (
        <Button accessibilityLabel="Two lines">
          <Text bold darkBlue>
            Anything at all
          </Text>
        </Button>
      ),
    },
  },
  {
    name: 'LoadMoreButton',
    states: {
      earlier: <LoadMoreButton icon="up" title="Earlier journeys" />,
      later: <LoadMoreButton icon="down" title="Show next routes" />,
      loading: <LoadMoreButton isLoading title="Show next routes" />,
    },
  },
  { name: 'CloseModalButton', states: { usual: <CloseModalButton /> } },
  {
    name: 'HeaderFavoriteIcon',
    states: {
      'not a favorite': <HeaderFavoriteIcon />,
      favorite: <HeaderFavoriteIcon isFavorited />,
      loading: <HeaderFavoriteIcon isFavoriteLoading />,
    },
  },
];
