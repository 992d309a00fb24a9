/** Address of a picture or style sheet on the content network, where there is one. */
export function cdnWrapUrl(url: string): string {
  const prefix = window.cdnPrefix;
  if (!prefix || url.includes('//')) return url;
  return url.startsWith('/') ? prefix + url : `${prefix}/${url}`;
}
