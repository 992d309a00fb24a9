/** As much of React as the measurement of the walls needs. */
declare module 'react' {
  export type Element = object;
  export function createElement(type: unknown, props: object | null, ...children: unknown[]): Element;
  export function memo<Props>(component: (props: Props) => unknown): (props: Props) => unknown;
}
declare module 'react-dom' {
  export function flushSync(action: () => void): void;
}
declare module 'react-dom/client' {
  export function createRoot(place: HTMLElement): { render(element: object): void; unmount(): void };
}
