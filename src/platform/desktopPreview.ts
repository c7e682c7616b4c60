/** Only a browser window can be wider than a phone: see desktopPreview.web.ts. */
export {};
