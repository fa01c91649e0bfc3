/** A card that the server places on a page. */
export type ResourceNiche = {
  isShow?: boolean;
  title?: string;
  /** Pieces of text, separated by "^". After each comes its value in `placeholderStrList`. */
  content?: string;
  placeholderStrList?: string[];
  backgroundImageUrl?: string;
  /** The questionnaire or the post that the card opens. */
  resourceId?: number;
};
