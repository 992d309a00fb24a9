/** Loads a picture and waits until it is there, or has turned out to be none. */
export function openImage(address: string): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error(`There is no picture at ${address}`));
    image.src = address;
  });
}
