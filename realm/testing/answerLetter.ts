/** Presses "Yes" or "No" on the page behind the link of a letter. Returns what is read then. */
export async function answerLetter(link: string, answer: 'yes' | 'no'): Promise<string> {
  const { origin, pathname, searchParams } = new URL(link);
  searchParams.set('answer', answer);
  return (await fetch(origin + pathname, { method: 'POST', body: searchParams })).text();
}
