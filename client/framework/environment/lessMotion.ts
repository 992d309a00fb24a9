/** Some people grow dizzy or restless when much moves, and have told their device so. */
export const lessMotion = window.matchMedia('(prefers-reduced-motion: reduce)');
