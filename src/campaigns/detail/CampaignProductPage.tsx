/*
 * Shows the details of one product from the record that the caller put into the route's params;
 * the page requests no product data itself. The record goes through asRecord first, and that
 * result alone decides between the details and the empty state. CampaignProducts comes here with
 * an entry of its goodsList as data.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { getPrice } from '@/app/tools/money';
import { asRecord, asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { SectionCard } from '@/ui/SectionCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** A product that only one campaign has. */
export function CampaignProductPage({ route }: PageProps<'CampaignProductPage'>) {
  // The params may be absent, hence the optional chaining. A falsy product leads to EmptyState
  // under the same bar, so its fields are only read where there is one.
  const product = asRecord(route.params?.data);
  return (
    <View style={Styles.container}>
      <NavBar title={I18n.t('mission.productDetails')} />
      {product ? (
        <PageScroll>
          <View style={styles.card}>
            <Picture url={asText(product.img)} askWidth={192} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={styles.name} numberOfLines={2}>
                {asText(product.name)}
              </Text>
              <Text style={styles.price}>{getPrice(product.minPrice, product.maxPrice)}</Text>
            </View>
          </View>
          <SectionCard title={I18n.t('mission.productDesc')}>
            <Text style={styles.description}>{asText(product.description)}</Text>
          </SectionCard>
        </PageScroll>
      ) : (
        <EmptyState />
      )}
    </View>
  );
}

/**
 * The texts take the width that the picture leaves, so a long name wraps there and is cut after
 * its second line.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 12, backgroundColor: Colors.white },
  picture: { width: 96, height: 96, borderRadius: 4 },
  texts: { flex: 1, gap: 8 },
  name: { lineHeight: 20, fontWeight: '500' },
  price: { ...Styles.size_16, fontWeight: '600', color: Colors.red_FA0C43 },
  description: { lineHeight: 20, color: Colors.gray_666 },
});
