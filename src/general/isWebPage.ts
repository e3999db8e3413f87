/** Whether an address from outside leads to a web page, not to another app or into this page. */
export const isWebPage = (url: string | null | undefined): url is string => /^https?:\/\//i.test(url ?? '');
