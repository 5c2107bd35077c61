/** Only a browser can have the app open several times; its pages tell each other about changes. */
export const tellOtherPages = (_subject: string, _news?: string) => {};

export const onOtherPage = (_subject: string, _listener: (news?: string) => void) => () => {};

export const reloadPage = () => {};
