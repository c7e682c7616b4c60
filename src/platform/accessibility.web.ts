import type { ViewProps } from 'react-native';

/** ARIA allows `aria-selected` on tabs and options, but not on buttons. */
export const selectedButton = (isSelected: boolean) => ({ 'aria-pressed': isSelected });

export const keyboardScrollable: Pick<ViewProps, 'tabIndex'> = { tabIndex: 0 };

export const canNestControls: boolean = false;

/** A button's name must match its visible text, so that voice control finds it. */
export const labelOnPhones = (_label: string) => ({});

export const labelInBrowser = (label: string) => ({ role: 'img', 'aria-label': label }) as const;

export const dialogsNeedName: boolean = true;
