export const appIconAsset = { uri: '/assets/images/icon.png', width: 1024, height: 1024 } as const;
