export const PROJECT = 'demo-test';
