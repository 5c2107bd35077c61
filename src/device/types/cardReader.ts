/** The result of a read: the card as JSON, or nothing when it couldn't be read. */
export interface CardData {
  ExtractedJson?: string | null;
}
