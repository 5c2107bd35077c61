/** A phone shows the app once; in a browser it may be open in several pages, which tell each other what changes. */
export const tellOtherPages = (_subject: string, _news?: string) => {};

export const onOtherPage = (_subject: string, _listener: (news?: string) => void) => () => {};

export const reloadPage = () => {};
