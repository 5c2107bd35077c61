import { View } from 'react-native';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import type { Example } from '@/shared/Gallery';
import { SAMPLE_STOP } from '@/signs/sampleStop';
import { SearchErrorState } from './results/SearchErrorState';
import { Searchbox } from '@/shared/Searchbox';
import { SearchResult } from './SearchResult';
import type { SearchResultItem } from './searchResults';

const line = {
  ...UNKNOWN_LINE_OBJECT,
  __typename: 'Line' as const,
  numberPublic: '12',
  description: 'Station - Market',
};
const stop = {
  ...SAMPLE_STOP,
  __typename: 'Stop' as const,
  name: 'Market',
  address: 'Quay 4',
  lines: [line],
};

const results = (type: SearchResultItem['type'], query: string, favoriteMode = false) => (
  <View>
    {[stop, line].map(data => (
      <SearchResult key={data.id} favoriteMode={favoriteMode} result={{ type, data }} query={query} />
    ))}
  </View>
);

export const searchExamples: Example[] = [
  {
    name: 'Searchbox',
    states: { 'with a way back': <Searchbox alwaysShowBackButton query="Mar" setQuery={() => {}} /> },
  },
  {
    name: 'SearchResult',
    states: {
      found: results('search', 'mar'),
      'looked for lately': results('recent', ''),
      'to be marked as a favorite': results('search', 'mar', true),
    },
  },
  { name: 'SearchErrorState', states: { usual: <SearchErrorState refresh={() => {}} /> } },
];
