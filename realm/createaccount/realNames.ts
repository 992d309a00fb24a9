/**
 * Builds two sets of lower-case names that judgeName.ts looks whole words or slices of a name up
 * in. The list is trimmed before it is split, because the line break at its start would otherwise
 * put an empty string into the set; couldBeReal also asks about the empty slice in front of a
 * name, so a surname alone would then be refused.
 */
const words = (list: string): ReadonlySet<string> => new Set(list.trim().split(/\s+/));

/** Common first names: with a surname they could be somebody's own. */
export const FIRST_NAMES = words(`
  adam aisha alex alice amelia amir amy anna anne anton arthur ava ben benjamin bella carl charlie charlotte chloe
  chris clara daniel david dylan elias elin ella ellie emil emily emma erik ethan eva evie fatima finn freya freja
  george grace hannah harry harper henry ida isaac isabella isla jack jacob jade james jessica joe john jonas joseph
  josh julia kate katie laura leah leo liam lily linda lisa logan louis lucas lucy luke maja maria mark martin mary
  mason matthew maya megan mia michael mohammed muhammad nina noah nora olav oliver olivia omar oscar owen paul peter
  poppy rachel robert ruby ryan sam samuel sarah sofia sophia sophie theo thomas tim tom tyler victoria william zara
  zoe
`);

/**
 * Read only together with FIRST_NAMES, so "king" alone passes and "emma king" does not. Names such
 * as martin and thomas stand in both lists, which refuses them in either order.
 */
export const SURNAMES = words(`
  ahmed ali allen andersen anderson andersson baker begum bell bennett berg brown campbell carter chen clark clarke
  collins cook cooper cox davies davis edwards evans garcia gray green griffiths hall hansen harris harrison hill
  hughes hussain jackson james jensen johansen johansson johnson jones kaur kelly khan kim king larsen lee lewis li
  martin martinez miller mitchell moore morgan morris murphy murray nguyen nielsen nilsen olsen parker patel pedersen
  perez phillips price richardson roberts robinson rodriguez rogers russell scott shaw simpson singh smith stewart
  svensson taylor thomas thompson turner walker ward watson white williams wilson wood wright young
`);
