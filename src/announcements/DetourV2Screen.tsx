import { useMemo } from 'react';
import { View } from 'react-native';
import { useDetourQuery } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { Card } from '@/shared/Card';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { detourInput } from './detour/detourInput';
import { DetourView } from './detour/DetourView';

/** A detour with a description for each line; passed by a card, or loaded for a link. */
export const DetourV2Screen = ({ route }: ScreenProps<'Detour'>) => {
  const { params } = route;
  const input = useMemo(() => detourInput(params), [params]);
  const { data, loading, refetch } = useDetourQuery({
    variables: { input: input ?? {} },
    skip: !input,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const detour = params.mode === 'detour' ? params.detour : data?.detour;
  const lineId = params.mode === 'detour' ? params.lineId : input?.lineId;
  if (loading) {
    return (
      <NonCenteredSceneContainer>
        <View style={{ margin: 16 }}>
          <LoadingIndicator />
        </View>
      </NonCenteredSceneContainer>
    );
  }
  return (
    <NonCenteredSceneContainer>
      {detour ? (
        <DetourView detour={detour} lineId={lineId ?? undefined} />
      ) : (
        <View style={{ ...columnWith(16), padding: 16 }}>
          <Card style={{ padding: 16 }}>
            <ErrorNotice
              fullWidth
              error="unknown-error"
              showIcon={false}
              retry={() => void (input && refetch())}
            />
          </Card>
        </View>
      )}
    </NonCenteredSceneContainer>
  );
};
