import { screen } from './lazyScreen';

/** A tab whose own screens are still to come. */
export const Preview = screen(async () => (await import('./preview/PreviewScreen')).PreviewScreen);
