/** Has its place among the systems started after login; everything large is loaded when it is needed. */
export const BigResourceLoader = {
  init(onSuccess: () => void): void {
    onSuccess();
  },
};
