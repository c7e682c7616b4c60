import { render, screen } from '@testing-library/react-native';
import { App } from './App';

test('an empty phone starts on the launch page', async () => {
  render(<App />);
  expect(await screen.findByLabelText('Kestrel', undefined, { timeout: 20_000 })).toBeTruthy();
});
