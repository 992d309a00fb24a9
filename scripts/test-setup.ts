import { afterEach, vi } from 'vitest';

const address = location.href;

// Test files that run in the same tab share its storage and its address.
afterEach(() => {
  history.replaceState(null, '', address);
  vi.useRealTimers();
  localStorage.clear();
  sessionStorage.clear();
});
