import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { type Material, MaterialView } from './MaterialView';

/** The part of a product's page in which its material is saved. */
export const ProductMaterialView = ({ data }: { data: Material }) => (
  <View style={{ marginTop: 8, paddingBottom: 16, backgroundColor: Colors.white }}>
    <MaterialView
      data={data}
      tabs={[
        { kind: 'pictures', title: I18n.t('goods.photoMaterial') },
        { kind: 'videos', title: I18n.t('goods.videoMaterial') },
      ]}
      note={I18n.t('goods.unFree')}
    />
  </View>
);
