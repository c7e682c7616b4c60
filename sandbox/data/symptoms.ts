import type { SymptomCatalogue, SymptomOption } from '@/services/requests/doctorConsultation';

const options = (texts: [name: string, nameInBd: string][]): SymptomOption[] =>
  texts.map(([name, nameInBd], index) => ({ id: index + 1, name, nameInBd }));

/** What the consultation asks before a doctor is called. */
export const catalogue: SymptomCatalogue = {
  symptoms: options([
    ['Fever', 'জ্বর'],
    ['Cough', 'কাশি'],
    ['Sore throat', 'গলা ব্যথা'],
    ['Runny or blocked nose', 'সর্দি বা নাক বন্ধ'],
    ['Shortness of breath', 'শ্বাসকষ্ট'],
    ['Headache', 'মাথা ব্যথা'],
    ['Dizziness', 'মাথা ঘোরা'],
    ['Stomach ache', 'পেট ব্যথা'],
    ['Diarrhoea', 'ডায়রিয়া'],
    ['Nausea or vomiting', 'বমি বমি ভাব বা বমি'],
    ['Skin rash or itching', 'চামড়ায় ফুসকুড়ি বা চুলকানি'],
    ['Back or joint pain', 'পিঠ বা গিঁটে ব্যথা'],
    ['Tiredness', 'ক্লান্তি'],
    ['Other symptoms', 'অন্যান্য লক্ষণ'],
  ]),
  symptomDuration: options([
    ['Since today', 'আজ থেকে'],
    ['2 to 3 days', '২ থেকে ৩ দিন'],
    ['4 to 7 days', '৪ থেকে ৭ দিন'],
    ['1 to 4 weeks', '১ থেকে ৪ সপ্তাহ'],
    ['More than a month', 'এক মাসের বেশি'],
  ]),
};
