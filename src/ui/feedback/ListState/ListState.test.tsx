/*
 * Takes one list through its three states by rendering it again with fewer flags, which also shows
 * which flag wins.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { ListState } from './ListState';

test('a list shows its loading state, its error state with a retry, and its empty state', () => {
  const retry = jest.fn();
  // Both flags are set: loading hides the failure.
  const { rerender } = renderScreen(<ListState isLoading hasFailed onRetry={retry} title="No policies" />);
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeTruthy();
  expect(screen.queryByText('No policies')).toBeNull();

  rerender(<ListState hasFailed onRetry={retry} title="No policies" />);
  // The title belongs to the empty state, so a failure must not show it.
  expect(screen.queryByText('No policies')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(retry).toHaveBeenCalledTimes(1);

  rerender(<ListState onRetry={retry} title="No policies" />);
  expect(screen.getByText('No policies')).toBeTruthy();
  // A retry handler alone gives no button; that takes a failure.
  expect(screen.queryByRole('button')).toBeNull();
});
