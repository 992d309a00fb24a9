/** Outline of a patch cut by hand: a rectangle whose four corners differ a little. `inset` draws it further inside. */
export function patch(width: number, height: number, radius = 16, inset = 0): string {
  const [a, b, c, d] = [radius * 1.15, radius * 0.9, radius * 1.2, radius * 0.95];
  const [right, bottom] = [width - inset, height - inset];
  return (
    `M${inset + a} ${inset}H${right - b}Q${right} ${inset} ${right} ${inset + b}` +
    `V${bottom - c}Q${right} ${bottom} ${right - c} ${bottom}` +
    `H${inset + d}Q${inset} ${bottom} ${inset} ${bottom - d}V${inset + a}Q${inset} ${inset} ${inset + a} ${inset}Z`
  );
}

/** Outline of a swatch cut with pinking shears; a tooth is twice `tooth` wide and a little over half of it deep. */
export function pinked(width: number, height: number, tooth = 6): string {
  const depth = tooth * 0.55;
  const [across, down] = [Math.round(width / (tooth * 2)), Math.round(height / (tooth * 2))];
  const points: [x: number, y: number][] = [[0, 0]];
  for (let n = 0; n < across; n++) points.push([((n + 0.5) * width) / across, depth], [((n + 1) * width) / across, 0]);
  for (let n = 0; n < down; n++)
    points.push([width - depth, ((n + 0.5) * height) / down], [width, ((n + 1) * height) / down]);
  for (let n = across; n > 0; n--)
    points.push([((n - 0.5) * width) / across, height - depth], [((n - 1) * width) / across, height]);
  for (let n = down; n > 0; n--) points.push([depth, ((n - 0.5) * height) / down], [0, ((n - 1) * height) / down]);
  return `M${points.map(([x, y]) => `${+x.toFixed(1)} ${+y.toFixed(1)}`).join('L')}Z`;
}
