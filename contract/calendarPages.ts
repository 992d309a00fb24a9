/** Two columns of three doors. */
export const DAYS_A_PAGE = 6;

/** For phones, and for tablets and browsers. */
export type PageSize = 'small' | 'big';

/** Key of the picture that shows the doors of these days. */
export const calendarPageKey = (first: number, last: number, size: PageSize): string =>
  `calendar-${first}-${last}-${size}.png`;

/** First and last day on each page of a month. */
export function calendarPageDays(daysInMonth: number): [first: number, last: number][] {
  return Array.from({ length: Math.ceil(daysInMonth / DAYS_A_PAGE) }, (_page, place) => [
    place * DAYS_A_PAGE + 1,
    Math.min((place + 1) * DAYS_A_PAGE, daysInMonth),
  ]);
}
