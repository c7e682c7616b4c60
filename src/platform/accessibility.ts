import type { ViewProps } from 'react-native';

/** Props that announce a button as the chosen one of a group. */
export const selectedButton = (isSelected: boolean) => ({ 'aria-selected': isSelected });

/** Props for a scroll view that may hold no control, so that a browser's keyboard can reach and scroll it. */
export const keyboardScrollable: Pick<ViewProps, 'tabIndex'> = {};

/** A phone's screen reader offers a link inside a control as an accessibility action; a browser's cannot reach it. */
export const canNestControls: boolean = true;

/** The label of a button with several texts, which a phone would read out unevenly. A browser reads the content. */
export const labelOnPhones = (label: string): Pick<ViewProps, 'aria-label'> => ({ 'aria-label': label });

/** Makes a mark inside such a button part of the content that a browser reads. */
export const labelInBrowser = (_label: string): Pick<ViewProps, 'role' | 'aria-label'> => ({});

/** A browser needs a name for every dialog; a phone needs none. */
export const dialogsNeedName: boolean = false;
