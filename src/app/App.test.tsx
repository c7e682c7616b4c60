import { render, screen } from '@testing-library/react-native';
import { App } from './App';

test('a fresh install starts on the launch screen', async () => {
  render(<App />);
  expect(await screen.findByLabelText('Kestrel', undefined, { timeout: 20_000 })).toBeTruthy();
});
