export function firstStyles(css: string, classes: readonly string[]): (html: string) => string;
