import { asked } from './phone';

export const askForReview = async () => void asked.push({ what: 'ask for a review' });
