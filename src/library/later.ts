export const later: Readonly<Record<string, string>> = {};
