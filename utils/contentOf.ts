const inFixedOrder = (_field: string, value: unknown) =>
  typeof value === 'object' && value && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1)))
    : value;

/** Equal for equal data. Fields written on this page come back in another order than those read from the server. */
export const contentOf = (data: unknown) => JSON.stringify(data, inFixedOrder);
