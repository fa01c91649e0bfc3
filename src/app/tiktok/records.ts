/** A creator's consent, for the server to exchange. */
export type TikTokAuthCode = {
  authCode: string;
  /** Only codes from the phone's browser have one. */
  codeVerifier?: string;
  redirectUri: string;
};

/** A video as TikTok's open platform describes it. */
export type TikTokVideo = {
  id: string;
  title: string;
  /** In seconds. */
  duration: number;
  cover_image_url: string;
  share_url: string;
  /** In seconds since 1970. */
  create_time: number;
  embed_link: string;
  embed_html: string;
};

export type TikTokVideoPage = {
  videos?: TikTokVideo[];
  /** Where the next page starts. */
  cursor: number;
  has_more: boolean;
};
