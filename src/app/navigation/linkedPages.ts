/*
 * Translates the names that outsiders use into route names, in two tables that `openByName`
 * searches. `openLink` passes it a name from JSON and `followLink` one from a query;
 * `developerPages` joins the search only while `BuildConfig.showDebugPanel` is set. Keys are what
 * links contain, so a page is renamed in its value and in `Routes` while its key stays:
 * `GoodDetail` opens `ProductDetailPage`. Several keys may share a page, as `RulePage` and
 * `RuleWithMapPage` do. `satisfies` checks each value against `Routes`, and `unlinkedPages` has to
 * name every route that the two tables leave out.
 */
import type { Routes } from './Routes';

/**
 * The pages that links, messages and web pages open, by the names that they use. A name that was once given away stays.
 * Whoever has a link to a step of a withdrawal begins with the ledger.
 */
export const linkedPages = {
  // app
  tab: 'tab',
  WebView: 'WebViewPage',
  CommonWebviewPage: 'CommonWebviewPage',
  Video: 'MediaViewerPage',
  PreViewImagesPage: 'PreViewImagesPage',
  RulePage: 'RulePage',
  RuleWithMapPage: 'RulePage',
  // account
  my: 'my',
  login: 'TiktokLoginPage',
  input_verify_code: 'InputVerifyCode',
  TiktokWebView: 'TiktokWebView',
  BindTiktokNamePage: 'BindTiktokNamePage',
  OpenCreatorPage: 'OpenCreatorPage',
  Message: 'MessagePage',
  MsgWebViewPage: 'MsgWebViewPage',
  Level: 'LevelPage',
  Score: 'ScorePage',
  AboutPage: 'AboutPage',
  SettingPage: 'SettingPage',
  LogoutPage: 'DeleteAccountPage',
  LogoutRulePage: 'DeletionNoticePage',
  WhatsAppEditPage: 'WhatsAppEditPage',
  LineEditPage: 'LineEditPage',
  ChangeLanguage: 'ChangeLanguage',
  ChangeCountry: 'ChangeCountry',
  // addresses
  AddrList: 'AddrList',
  AddAddress: 'AddAddress',
  // products
  GoodDetail: 'ProductDetailPage',
  ApplyList: 'SampleRequestsPage',
  ApplyListDetail: 'SampleRequestPage',
  ProductPage: 'PopularPage',
  SampelGratis: 'SampleRulePage',
  ShareProductGuide: 'ShowcaseGuide',
  MyFavorite: 'MyFavorite',
  SearchPage: 'SearchPage',
  SearchResult: 'SearchResult',
  CategoryGoodsListPage: 'CategoryGoodsList',
  SelectionProduct: 'SelectionProductPage',
  // home
  home: 'home',
  CelebrityList: 'CelebrityListPage',
  BlackBarFullScreen: 'TutorialPicturePage',
  HotProductListPage: 'HotListPage',
  TalentSquarePage: 'TalentSquarePage',
  // campaigns
  MyTaskListPage: 'MyCampaignsPage',
  DetailCampaignPage: 'CampaignPage',
  RincianProdukPage: 'CampaignProductPage',
  TaskRulePage: 'CampaignRulesPage',
  CompaignPage: 'CampaignListPage',
  // income
  income: 'income',
  IncomePage: 'IncomePage',
  IncomeDetail: 'CommissionDataPage',
  IncomeGuide: 'IncomeGuidePage',
  TakeOrderList: 'AffiliateOrdersPage',
  // wallet
  MyIncomePage: 'LedgerPage',
  EarnProductListPage: 'SettledProductsPage',
  WithDrawProgressPage: 'ProgressPage',
  SkuSettledListPage: 'SettledOrdersPage',
  RewardDetailPage: 'BonusPage',
  TeamRewardDetailPage: 'TeamBonusPage',
  TaskRewardDetailPage: 'CampaignBonusPage',
  FrozenPage: 'FrozenPage',
  WithDrawPage: 'WithdrawalPage',
  SelectBankPage: 'LedgerPage',
  AddBankCardPage: 'LedgerPage',
  AddWalletPage: 'LedgerPage',
  SuccessWithdrawPage: 'LedgerPage',
  BankListPage: 'LedgerPage',
  // team
  MyInviteRewardPage: 'InviteBonusPage',
  InvitePage: 'InvitePage',
  InvirteCodePage: 'InviterCodePage',
  NewRulePage: 'TeamIncomePage',
  IntroducTollanPage: 'RoleIntroductionPage',
  TeamRankPage: 'RankingPage',
  MemberApplyPage: 'RequestsPage',
  TollanPage: 'TollanHomePage',
  MemberDetailPage: 'MemberPage',
  PartnerOfTollanPage: 'TollanTeamPage',
  RecommandTeamPage: 'LeadersPage',
  MsgTeamPage: 'NoticePage',
  PartnerInfoPage: 'DervanHomePage',
  TeamLimitPage: 'MemberLimitPage',
  RuleListWithLinkPage: 'LinkedRulesPage',
  // marbel
  MarbelPage: 'MarbelHomePage',
  MarbelOfTollanPage: 'TollanProTeamPage',
  CommissionSharePage: 'SharesPage',
  MarbelMemberDetailPage: 'MarbelMemberPage',
  HeadOfSalesPage: 'ExclusiveProductsPage',
  MarbelIntroductionPage: 'MarbelIntroductionPage',
  // prizes
  RewardActivePage: 'RewardPage',
  EmptyPage: 'EmptyPage',
  MissionHallPage: 'LadderPage',
  InviteHallPage: 'RoomInvitationPage',
  SelectActivityPage: 'RoomsToJoinPage',
  ActivityDetailPage: 'RoomPage',
  MyAwardTeamPage: 'GroupPage',
  OrderStatisticPage: 'RoomSalesPage',
  MyOrderListPage: 'RoomOrdersPage',
  SmartPalletPage: 'RoomGoodsPage',
  JoinGroupPage: 'WhatsAppGroupsPage',
  ActivityRulePage: 'RoomRulesPage',
  UpgradePage: 'UpgradePage',
  // follows
  MutualFollowPage: 'MutualFollowPage',
  RedeemFansPage: 'ExchangePage',
  RechargeCoinPage: 'TopUpPage',
  CoinRecordListPage: 'CoinLedgerPage',
  RechargeRecordListPage: 'FollowerOrdersPage',
  RechargeRecordDetailPage: 'DeliveredFollowersPage',
  MyFollowPage: 'FollowHistoryPage',
  FollowRulePage: 'FollowRulesPage',
  // aitools
  aiTools: 'aiTools',
  BeginDiagnosisPage: 'DiagnosisStartPage',
  DiagnosisingPage: 'DiagnosisRunPage',
  CheckResultPage: 'DiagnosisResultPage',
  AIToolsPage: 'AIToolsPage',
  CategoryInfoPage: 'CategoriesPage',
  EditCategoryPage: 'EditCategoryPage',
  AIProductListPage: 'AIProductListPage',
  ExplosiveProduct: 'MonitorsPage',
  EditExplosive: 'EditMonitorPage',
  ExplosiveProductList: 'FoundProductsPage',
  // community
  community: 'community',
  CommunityDetailPage: 'PostPage',
  ImageViewerPage: 'PicturesPage',
  ComplainPage: 'ComplaintPage',
  PublishPage: 'PublishPage',
  QuestionPage: 'QuestionnairePage',
} as const satisfies Record<string, keyof Routes>;

/** A name by which others open a page. */
export type LinkedName = keyof typeof linkedPages;

/** Those for developers. */
export const developerPages = {
  DebugPage: 'DebugPage',
  LoginTest: 'TesterLoginPage',
  TestPage: 'TestWebViewPage',
} as const satisfies Record<string, keyof Routes>;

/**
 * The routes that some name leads to: a union of the tables' values, not of their keys.
 * `BankListPage` shows the difference: as a key it leads to `LedgerPage`, so the route
 * `BankListPage` isn't in this union and has to stand in `unlinkedPages`. The values must keep
 * their literal types. With an annotation in place of `satisfies` each would widen to `keyof
 * Routes`, and `Exclude` would leave no route to ask for. As it is, a new route in none of the
 * tables fails to compile, and so does one in `unlinkedPages` that a name already leads to.
 */
type LinkedPage = (typeof linkedPages)[LinkedName] | (typeof developerPages)[keyof typeof developerPages];

/** Those that open from within only: the guide, and the steps of a withdrawal. A new page is named here or above. */
export const unlinkedPages = {
  GuidePage: true,
  ChooseKindPage: true,
  AccountPage: true,
  BankListPage: true,
  SentPage: true,
} as const satisfies Record<Exclude<keyof Routes, LinkedPage>, true>;
