/** Phones understand the toolkit's accessibility properties as they are; the browser's side translates them. */
export const accessibilityProps = <Props extends object>(props: Props): Props => props;
