/*
 * Defines the onboarding questionnaire in English and Bangla. The question helper turns compact
 * text pairs into question objects with numbered answers, and the final map adds each question's
 * id from its place in the list. Ids start at 1 while indexes start at 0, so the question about
 * life events has index 2 and id 3. The order is therefore part of the data: moving a question or
 * an option changes what its number refers to.
 */
import type { OnboardingQuestion } from '@/services/requests/onboarding';

type Text = [en: string, bd: string];

const question = (type: OnboardingQuestion['type'], [text, textInBd]: Text, ...options: Text[]) => ({
  type,
  text,
  textInBd,
  answers: options.map(([en, bd], index) => ({ id: index + 1, text: en, textInBd: bd })),
});

/**
 * Shared by the question about the user and the one about the family, so an illness has the same
 * answer id in both: Diabetes is 1 and "None of these" is 7. A change here affects both questions.
 */
const illnesses: Text[] = [
  ['Diabetes', 'ডায়াবেটিস'],
  ['High blood pressure', 'উচ্চ রক্তচাপ'],
  ['Heart disease', 'হৃদরোগ'],
  ['Asthma', 'হাঁপানি'],
  ['Thyroid disorder', 'থাইরয়েডের সমস্যা'],
  ['Cancer', 'ক্যান্সার'],
  ['None of these', 'এগুলোর কোনোটিই নয়'],
];

/** The app identifies each question by its index. The fifth life event adds the question about children. */
export const questions: OnboardingQuestion[] = [
  question(
    'single_choice',
    ['What is your gender?', 'আপনার লিঙ্গ কী?'],
    ['Male', 'পুরুষ'],
    ['Female', 'মহিলা'],
    ['Other', 'অন্যান্য'],
  ),
  question('search', ['Which city do you live in?', 'আপনি কোন শহরে থাকেন?']),
  question(
    'multiple_choice',
    ['What is happening in your life right now?', 'আপনার জীবনে এখন কী ঘটছে?'],
    ['I am starting a career', 'আমি কর্মজীবন শুরু করছি'],
    ['I am getting married', 'আমি বিয়ে করছি'],
    ['I am buying a home', 'আমি বাড়ি কিনছি'],
    ['I am planning my retirement', 'আমি অবসরের পরিকল্পনা করছি'],
    ['I am raising children', 'আমি সন্তান লালন-পালন করছি'],
    ['I care for my parents', 'আমি মা-বাবার দেখাশোনা করছি'],
  ),
  question(
    'single_choice',
    ['How many children do you have?', 'আপনার কতজন সন্তান আছে?'],
    ['One', 'একজন'],
    ['Two', 'দুইজন'],
    ['Three', 'তিনজন'],
    ['Four or more', 'চারজন বা তার বেশি'],
  ),
  question(
    'multiple_choice',
    ['What do you like to do in your free time?', 'অবসর সময়ে আপনি কী করতে পছন্দ করেন?'],
    ['Walking or running', 'হাঁটা বা দৌড়ানো'],
    ['Cricket, football or other sports', 'ক্রিকেট, ফুটবল বা অন্যান্য খেলা'],
    ['Reading', 'বই পড়া'],
    ['Travelling', 'ভ্রমণ'],
    ['Music and films', 'গান ও সিনেমা'],
    ['Gardening', 'বাগান করা'],
  ),
  question('search', ['Where did you have your last medical treatment?', 'আপনি সর্বশেষ কোথায় চিকিৎসা নিয়েছেন?']),
  question(
    'multiple_choice',
    ['What does your family do to stay healthy?', 'সুস্থ থাকতে আপনার পরিবার কী করে?'],
    ['We eat balanced meals', 'আমরা সুষম খাবার খাই'],
    ['We exercise regularly', 'আমরা নিয়মিত ব্যায়াম করি'],
    ['We sleep enough', 'আমরা পর্যাপ্ত ঘুমাই'],
    ['We have a check-up every year', 'আমরা প্রতি বছর স্বাস্থ্য পরীক্ষা করাই'],
  ),
  question(
    'multiple_choice',
    ['Has a doctor ever found one of these in you?', 'ডাক্তার কি কখনও আপনার এগুলোর কোনোটি শনাক্ত করেছেন?'],
    ...illnesses,
  ),
  question(
    'multiple_choice',
    ['Which of these has someone in your family had?', 'আপনার পরিবারের কারও কি এগুলোর কোনোটি হয়েছে?'],
    ...illnesses,
  ),
  question('information', ['Care to share more?', 'আরো শেয়ার করতে চান?']),
].map((entry, index) => ({ id: index + 1, ...entry }));
