import type { Method } from './method';

export const withdrawals: readonly Method[] = [];
