const RESOURCES = `https://${process.env.EXPO_PUBLIC_TIKTOK_RESOURCE_HOST}/obj/byte-gurd-source-sg/8/gecko/resource`;

/** TikTok's own page for adding a product by its link. The keys and their order are TikTok's. */
const query = {
  channel: 'tea_selection_page',
  bundle: 'url-add-product/template.js',
  surl: `${RESOURCES}/tea_selection_page/url-add-product/template.js`,
  use_gecko_first: 1,
  dynamic: 1,
  hide_nav_bar: 1,
  trans_status_bar: 1,
  status_bar_color: '00000000',
  use_bdx: 1,
  source_page_type: 'external_vantaro',
  enter_from: 'external_vantaro',
  enter_method: 'external_vantaro',
};

const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);

export const addProductLink = `snssdk1180://lynxview?${pairs.join('&')}`;
