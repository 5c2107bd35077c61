/** What a read brings: the card as JSON text, or nothing when it could not be read. */
export interface CardData {
  ExtractedJson?: string | null;
}
