import styled from 'styled-components/native';
import * as icons from '@/shared/icons';
import type { Icon } from '@/shared/icons';
import * as moreIcons from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import type { Example } from '@/shared/Gallery';

const set = Object.entries({ ...icons, ...moreIcons }).filter(([name]) => /^[A-Z]/.test(name)) as [
  string,
  Icon,
][];

const Grid = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

const Cell = styled.View`
  width: 25%;
  padding: 10px 2px;
  align-items: center;
  gap: 6px;
`;

export const iconSet: Example[] = [
  {
    name: 'icons',
    states: {
      [`${set.length} of them`]: (
        <Grid>
          {set.map(([name, Picture]) => (
            <Cell key={name}>
              <Picture XL />
              <Text mini numberOfLines={1} style={{ fontSize: 9 }}>
                {name}
              </Text>
            </Cell>
          ))}
        </Grid>
      ),
    },
  },
];
