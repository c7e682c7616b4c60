/*
 * Builds the list of partner hospitals from two compact text tables, one for each country.
 * partnersIn turns each line into a hospital and derives its phone numbers, WhatsApp number and
 * email from its position and name. The lists are then joined, Indian partners first, and only
 * there does each hospital get its id and discount. So the five Indian partners have ids 201 to
 * 205 and the home partners start at 206.
 */
import type { Hospital } from '@/services/requests/lifeCard';

type Partner = Omit<Hospital, 'whatsapp'> & { whatsapp: string | null; region: string };

/**
 * Pairs of English and Bangla text, dealt out in rotation: the sixth hospital gets the first pair
 * again.
 */
const offers = [
  ['10% off laboratory tests and X-rays', 'ল্যাব পরীক্ষা ও এক্স-রেতে ১০% ছাড়'],
  ['15% off all tests and 10% off doctors’ fees', 'সব পরীক্ষায় ১৫% ও ডাক্তারের ফিতে ১০% ছাড়'],
  ['20% off health check-ups and 10% off medicines', 'স্বাস্থ্য পরীক্ষায় ২০% ও ওষুধে ১০% ছাড়'],
  ['25% off MRI and CT scans, 15% off other tests', 'এমআরআই ও সিটি স্ক্যানে ২৫%, অন্য পরীক্ষায় ১৫% ছাড়'],
  ['30% off dental and eye treatment', 'দাঁত ও চোখের চিকিৎসায় ৩০% ছাড়'],
];

/** Region, name, address. */
const homePartners = `
  Barishal; Hijol General Hospital; 12 Band Road, Barishal Sadar
  Bogura; Jarul Hospital & Diagnostics; 45 Sherpur Road, Bogura
  Chattogram; Machranga Specialised Hospital; 210 O.R. Nizam Road, Panchlaish
  Chattogram; Moyna Mother & Child Hospital; 8 Beach Link Road, Patenga
  Chattogram; Bright Harbour Eye & Dental Care; 31 Station Road, Sitakunda
  Cumilla; Kadam Tree Hospital; 77 Kandirpar, Cumilla
  Dhaka; Babui General Hospital; 3 Nawab Bari Road, Sadarghat
  Dhaka; Dhanshalik Heart Centre; House 17, Road 8, Dhanmondi
  Dhaka; Lake Drive Family Hospital; 52 Lake Drive, Gulshan 2
  Dhaka; Tuntuni Women’s Hospital; 140 Green Road, Farmgate
  Dhaka; Ten Steps Diagnostics; Block C, Section 10, Mirpur
  Dhaka; Clear Morning Eye & Dental Hospital; 24 Sonargaon Avenue, Sector 11, Uttara
  Gazipur; Sal Forest Trauma Centre; 9 Joydebpur Road, Gazipur
  Khulna; Panthapadap Medical Centre; 66 Khan Jahan Ali Road, Khulna
  Khulna; Mangrove Kidney Hospital; 19 Sher-e-Bangla Road, Khulna
  Mymensingh; Kashful Hospital; 5 Charpara Mor, Mymensingh
  Rajshahi; Mango Grove Hospital; 88 Laxmipur, Rajshahi
  Sylhet; Two Leaves Hospital; 36 Airport Road, Amberkhana
  Sylhet; Green Slope Diagnostics; 2 Zindabazar, Sylhet`;
/**
 * Same columns as above. A line added here moves the ids and discounts of all home partners, as
 * these come first in the joined list.
 */
const indianPartners = `
  Chennai; Catamaran Heart Institute; 14 Kamarajar Salai, Chennai
  Chennai; Nine Palms Cancer Centre; 61 Mount Road, Chennai
  Delhi; Neem Avenue Hospital; 30 Ring Road, New Delhi
  Kolkata; Ferry Bank Hospital; 118 Strand Road, Kolkata
  Kolkata; Lantern Eye Foundation; Sector V, Salt Lake, Kolkata`;

const partnersIn = (country: string, list: string, phone: string): Omit<Partner, 'id' | 'offer'>[] =>
  list
    .trim()
    .split('\n')
    .map((line, index) => {
      // Fields are split at a semicolon and a space because addresses contain commas.
      const [region = '', hospitalName = '', address = ''] = line.trim().split('; ');
      // Each line has a block of ten numbers. For index 2 and desk 1 the suffix is 21, padded to
      // "0021", so numbers keep the same length and do not collide within a country.
      const number = (desk: number) => `${phone}${String(10 * index + desk).padStart(4, '0')}`;
      // Position varies the data: every third hospital, from the first, has two numbers with an
      // empty string between them, and every second one has no WhatsApp. In the email, each run of
      // characters other than a to z becomes one hyphen, as in "jarul-hospital-diagnostics".
      return {
        region,
        country,
        hospitalName,
        address,
        isPastVisited: false,
        contactNumbers: index % 3 ? [number(1)] : [number(1), '', number(2)],
        whatsapp: index % 2 ? null : number(3).replace('+', ''),
        email: `lifecard@${hospitalName.toLowerCase().replace(/[^a-z]+/g, '-')}.example`,
      };
    });

/** Hospitals with a life card discount, unsorted. The service has no language parameter, so each discount is in both languages. */
export const hospitals: Partner[] = [
  ...partnersIn('India', indianPartners, '+91900000'),
  ...partnersIn('Zerodavoze', homePartners, '+880170000'),
].map((hospital, index) => ({ ...hospital, id: 201 + index, offer: offers[index % offers.length]?.join('\n') }));
