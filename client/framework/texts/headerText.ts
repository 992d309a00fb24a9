/** A dialog header: where the text breaks, both lines get room at their ends. */
export function formatHeaderText(text: string | undefined): string | undefined {
  return text ? text.replace(/<br ?\/?>/g, '&nbsp;<br/>&nbsp;') : undefined;
}

/** A heading on a patch of cloth: the texts mark it with "background" tags. */
export function formatHeaderBackground(text: string | undefined): string {
  return (text ?? '').replaceAll('</background>', '</span>').replaceAll('<background>', '<span class="gfxHeaderText">');
}
