import { fireEvent, screen, waitFor } from '@testing-library/react-native';

type Element = ReturnType<typeof screen.getByRole>;

const takesTouches = (element: Element | null): boolean =>
  !element || (element.props.pointerEvents !== 'none' && takesTouches(element.parent));

/** Taps the topmost control once it takes touches. A plain `fireEvent.press` on a page that still slides in is lost. */
export async function tap(role: string, name?: string) {
  const control = await waitFor(() => {
    const topmost = screen.getAllByRole(role, { name }).at(-1) as Element;
    if (!takesTouches(topmost)) throw new Error(`The ${role} ${name ?? ''} takes no touches`);
    return topmost;
  });
  fireEvent.press(control);
}
