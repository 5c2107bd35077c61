import { ScrollView, View } from 'react-native';
import { Markdown } from '@/shared/Markdown';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { changelogContent } from './developer/changelogContent';
import { readChangelog } from './developer/readChangelog';

const styles = {
  heading1: { marginTop: 0, fontSize: 30, lineHeight: 36 },
  heading2: { marginTop: 24, fontSize: 30, lineHeight: 40 },
  heading4: { marginTop: 12, fontSize: 18, lineHeight: 40 },
  heading5: { fontSize: 10 },
  bullet_list: { marginTop: 0, paddingLeft: 24 },
};

export const ChangelogScreen = () => (
  <NonCenteredSceneContainer>
    <ScrollView>
      <View style={[columnWith(16), { padding: 16 }]}>
        <Markdown color="font.defaultColor" content={readChangelog(changelogContent)} style={styles} />
      </View>
    </ScrollView>
  </NonCenteredSceneContainer>
);
