/** Path of rays, as wide as the gaps between them, that leave a point in all directions. */
export function rays(x: number, y: number, length: number, count: number): string {
  const tip = (turn: number) => {
    const angle = (turn * 2 * Math.PI) / count;
    return `${+(x + length * Math.cos(angle)).toFixed(1)} ${+(y + length * Math.sin(angle)).toFixed(1)}`;
  };
  return Array.from({ length: count }, (_, i) => `M${x} ${y}L${tip(i)}L${tip(i + 0.5)}Z`).join('');
}
