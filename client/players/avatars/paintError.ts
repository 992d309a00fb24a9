const LINE_HEIGHT = 32;

/** Writes into a picture what is wrong with it, line by line, from its corner or its centre. */
export function paintError(context: CanvasRenderingContext2D, text: string, center = false): void {
  const { width, height } = context.canvas;
  const [x, y] = center ? [width / 2, height / 2] : [0, 0];
  context.save();
  context.resetTransform();
  context.textBaseline = 'top';
  context.font = '20px sans-serif';
  for (const [i, line] of text.split('\n').entries()) {
    const top = y + LINE_HEIGHT * i;
    context.fillStyle = 'rgba(0,0,0,0.5)';
    context.fillRect(x, top, context.measureText(line).width + 2, LINE_HEIGHT);
    context.fillStyle = 'white';
    context.fillText(line, x + 1, top + 1, width);
  }
  context.restore();
}
