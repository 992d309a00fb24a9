import { afterEach, vi } from 'vitest';

// Test files that run in the same tab share its storage.
afterEach(() => {
  vi.useRealTimers();
  localStorage.clear();
  sessionStorage.clear();
});
