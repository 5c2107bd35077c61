import { useTheme } from 'styled-components/native';
import { HighlightText } from '@/shared/HighlightText';
import { CheckYellow } from '@/shared/moreIcons';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { Subtitle, Text, Title } from '@/shared/Text';
import type { Example } from '@/shared/Gallery';
import { BulletList, Markdown } from '../SharedComponents';

const article = `Line 12 takes **another road** from Monday. Read [what changes](https://example.org) or call us.

1. Get off at *Market Square*
2. Walk to the temporary stop
   - next to the ~~old~~ new bridge
   - on the side of the river

> The first tram leaves at 5.12.

### Who to ask
Our colleagues at the stop know more.`;

const Found = () => {
  const { font } = useTheme();
  return (
    <HighlightText
      text="East-Saint-Peter, Station Road"
      highlight="saint"
      bold="East-Saint-Peter"
      highlightColor={font.highlightColor}
      boldStyle={{ fontFamily: font.family.bold }}
    />
  );
};

export const texts: Example[] = [
  {
    name: 'Text',
    states: {
      XL: <Text XL>Next tram in 4 minutes</Text>,
      large: <Text large>Next tram in 4 minutes</Text>,
      default: <Text>Next tram in 4 minutes</Text>,
      small: <Text small>Next tram in 4 minutes</Text>,
      mini: <Text mini>Next tram in 4 minutes</Text>,
      light: <Text light>Next tram in 4 minutes</Text>,
      medium: <Text medium>Next tram in 4 minutes</Text>,
      bold: <Text bold>Next tram in 4 minutes</Text>,
      'a colour of the theme': <Text color="font.subtileColor">Next tram in 4 minutes</Text>,
      underlined: <Text underline>Next tram in 4 minutes</Text>,
      'struck through': <Text strike>Next tram in 4 minutes</Text>,
    },
  },
  {
    name: 'Subtitle, Title',
    states: { Subtitle: <Subtitle bold>Market Square</Subtitle>, Title: <Title bold>12 min</Title> },
  },
  { name: 'Markdown', states: { article: <Markdown content={article} /> } },
  {
    name: 'PartialBoldText',
    states: { usual: <PartialBoldText content="Stop **North Station** has moved" /> },
  },
  {
    name: 'HighlightText',
    states: {
      'what was searched': <Found />,
    },
  },
  {
    name: 'BulletList',
    states: {
      'with dots': <BulletList bullets={['See new things first', 'Tell us what you think']} />,
      'with an icon': (
        <BulletList textRegular bulletIcon={<CheckYellow />} bullets={['No paper', 'Always with you']} />
      ),
    },
  },
];
