export const deviceProfileId = async () => 'browser-preview';
