/** Of a path such as "users/{uid}". */
export const patternOf = (path: string) =>
  new RegExp(`^${path.replace(/\{[^}=]+=\*\*\}/g, '.+').replace(/\{[^}]+\}/g, '[^/]+')}$`);
