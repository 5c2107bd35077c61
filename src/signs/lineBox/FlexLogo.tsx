import { View } from 'react-native';
import { Path, Svg } from '@/shared/vector';

const INK = '#526066';
const letters =
  'M3 12.7L.3 12.7L1.9 3.1Q2.1 1.6 3 .8Q3.9 0 5.4 0Q6 0 6.6 .2Q7.2 .4 7.7 .7L6.3 2.6Q6.1 2.5 5.9 2.4Q5.7 2.3 5.6 2.3Q5.1 2.3 4.9 2.6Q4.7 2.9 4.5 3.6ZM6.1 6.1L0 6.1L.4 3.9L6.5 3.9ZM9.2 12.7L6.5 12.7L8.5 .4L11.3 .4ZM15.3 12.9Q14 12.8 13 12.1Q12 11.5 11.6 10.4Q11.1 9.3 11.4 8Q11.6 6.6 12.3 5.6Q13.1 4.6 14.3 4.1Q15.4 3.6 16.8 3.7Q18.1 3.8 19 4.4Q19.9 5 20.3 6.2Q20.7 7.3 20.4 8.9L14 8.9Q14 9.5 14.2 9.9Q14.4 10.3 14.8 10.5Q15.1 10.7 15.6 10.8Q16.3 10.8 16.8 10.5Q17.3 10.2 17.6 9.7L19.8 10.7Q19.4 11.6 18.6 12.1Q17.9 12.6 17 12.8Q16.2 12.9 15.3 12.9M14.4 7.2L17.8 7.2Q17.8 6.5 17.4 6.1Q17.1 5.7 16.4 5.6Q15.7 5.6 15.2 6Q14.7 6.4 14.4 7.2M23.5 12.7L20.2 12.7L24.2 8.1L21.9 3.9L25.1 3.9L26.1 5.9L27.8 3.9L31 3.9L27.2 8.1L29.7 12.7L26.5 12.7L25.4 10.4Z';

/** The flexible transport's own mark, the same in both themes, since it stands on white. */
export const FlexLogo = () => (
  <View style={{ width: 31, height: 16 }}>
    <Svg width="100%" height="100%" viewBox="-2.5 -2 36 17" aria-hidden>
      <Path d={letters} fill={INK} />
    </Svg>
  </View>
);
