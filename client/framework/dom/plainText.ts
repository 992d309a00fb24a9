/** The words that markup shows, and nothing else of it: none of it runs or loads. */
export const plainText = (markup: string): string =>
  new DOMParser().parseFromString(markup, 'text/html').body.textContent;
