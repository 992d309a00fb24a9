export interface Size {
  width: number;
  height: number;
}

export interface Place extends Size {
  x: number;
  y: number;
}

export interface Packing extends Size {
  /** In the order of the sizes. */
  places: Place[];
}

const LARGEST_SIDE = 1040;
/** Space between sprites, in px. A browser that shows a sheet at a tenth of its size mixes pixels which lie so far apart. */
const GAP = 16;
const TRIED_WIDTHS = 24;

/** Packs rectangles into the smallest sheet that it finds. */
export function pack(sizes: readonly Size[]): Packing {
  const widest = Math.max(...sizes.map(({ width }) => width));
  const sheets = Array.from({ length: TRIED_WIDTHS }, (_, i) =>
    drop(sizes, widest + ((LARGEST_SIDE - widest) * i) / (TRIED_WIDTHS - 1)),
  ).filter(({ height }) => height <= LARGEST_SIDE);
  const [smallest] = sheets.toSorted((a, b) => a.width * a.height - b.width * b.height);
  if (!smallest) throw new Error('These sprites do not fit into one sheet');
  return smallest;
}

/** Drops rectangles into a sheet of this width, the tallest first, each to where it falls deepest. */
function drop(sizes: readonly Size[], width: number): Packing {
  const dropped: Place[] = [];
  const places: Place[] = [];
  const order = [...sizes.keys()].toSorted((a, b) => sizes[b]!.height - sizes[a]!.height);
  for (const i of order) {
    const size = sizes[i]!;
    const landings = [0, ...dropped.map((other) => other.x + other.width + GAP)]
      .filter((x) => x + size.width <= width)
      .map((x) => {
        const below = dropped.filter((other) => x < other.x + other.width + GAP && other.x < x + size.width + GAP);
        return { ...size, x, y: Math.max(0, ...below.map((other) => other.y + other.height + GAP)) };
      });
    const place = landings.reduce((best, landing) => (landing.y < best.y ? landing : best));
    dropped.push(place);
    places[i] = place;
  }
  return {
    width: Math.max(...places.map((place) => place.x + place.width)),
    height: Math.max(...places.map((place) => place.y + place.height)),
    places,
  };
}
