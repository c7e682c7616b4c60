/*
 * Announces by a `refreshOpinatScreen` event which survey to show, picking its link, title and
 * wave by the kind of consultation; displaying it is left to the event's listener.
 */
import { emit } from '@/base/events';
import {
  FreeAudioConsultationChatUrl,
  FreeAudioConsultationChatWaveId,
  FreeDoctorConsultationVideoUrl,
  FreeDoctorConsultationVideoWaveId,
} from '@/services/surveyLinks';

/**
 * The keys double as the kinds that `rateConsultation` accepts, so adding an entry widens its
 * parameter type.
 */
const surveys = {
  chat: {
    uri: FreeAudioConsultationChatUrl,
    title: 'Rate Free Chat Consultation',
    waveId: FreeAudioConsultationChatWaveId,
  },
  video: {
    uri: FreeDoctorConsultationVideoUrl,
    title: 'Rate Free Doctor Consultation',
    waveId: FreeDoctorConsultationVideoWaveId,
  },
};

/** Call just before leaving a consultation: the survey shows on the previous screen. */
export const rateConsultation = (kind: keyof typeof surveys) =>
  emit('refreshOpinatScreen', { ...surveys[kind], showOpinat: true });
