import { View } from 'react-native';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { Alert } from '@/shared/Alert';
import { Markdown } from '@/shared/Markdown';
import { InfoBlue } from '@/shared/moreIcons';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { getDescriptionsByType } from '@/ticketCard/ticketTexts';
import { getPropertyForLanguage, t } from '@/utils/translate';

interface Props {
  product?: ProductInfo | null;
  visible: boolean;
  onClose: () => void;
}

export const ProductInformation = ({ product, visible, onClose }: Props) => {
  if (!product) return null;
  const { shortDescription, longDescription } = getDescriptionsByType(product, 'bought');
  return (
    <Alert
      visible={visible}
      title={getPropertyForLanguage(product.name) || ''}
      cancelButtonText={t('close')}
      cancelButtonOnPress={onClose}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <InfoBlue large />
        <PartialBoldText light content={shortDescription} style={{ flex: 1 }} />
      </View>
      <Markdown light content={longDescription} />
    </Alert>
  );
};
