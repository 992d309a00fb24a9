/** A dialog header: where the text breaks, both lines get room at their ends. */
export function formatHeaderText(text: string | undefined): string | undefined {
  return text ? text.replace(/<br ?\/?>/g, '&nbsp;<br/>&nbsp;') : undefined;
}
