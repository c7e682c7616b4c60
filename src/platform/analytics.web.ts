import { asked } from './phone';

export const sendExperienceEvent = async (xdmData: object) => void asked.push({ what: 'analytics event', ...xdmData });

export const trackState = async (name: string, contextData: Record<string, string>) =>
  void asked.push({ what: 'analytics state', name, contextData });

export const trackAction = async (name: string, contextData: Record<string, unknown>) =>
  void asked.push({ what: 'analytics action', name, contextData });

export const allowCollection = async () => void asked.push({ what: 'allow analytics' });
