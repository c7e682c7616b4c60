/*
 * Parses a text table of medicines into products in the shape of the partner's data, each with a
 * category added. Each row gives one product with a single unit price, and the pack text is split
 * into a number and a unit. The list is built once, when the module loads.
 */
import type { MedEasyProduct } from '@/services/requests/healthMart';

/** Category, name, strength, generic name, price in taka as the partner writes it, how much of it. */
const shelf = `
pain|Paracetamol|500 mg|Paracetamol|12.00|10's strip
pain|Paracetamol Extra|500 mg + 65 mg|Paracetamol + Caffeine|25.00|10's strip
pain|Paracetamol Syrup|120 mg/5 ml|Paracetamol|35.50|60ml bottle
pain|Ibuprofen|400 mg|Ibuprofen|27.50|10's strip
pain|Naproxen|500 mg|Naproxen Sodium|160.50|10's strip
pain|Diclofenac Gel|1%|Diclofenac Sodium|75.00|20g tube
stomach|Omeprazole|20 mg|Omeprazole|60.00|10's strip
stomach|Esomeprazole|20 mg|Esomeprazole Magnesium|70.00|10's strip
stomach|Pantoprazole|40 mg|Pantoprazole Sodium|80.00|10's strip
stomach|Domperidone|10 mg|Domperidone Maleate|35.00|10's strip
stomach|Antacid Suspension|200 ml|Aluminium + Magnesium Hydroxide|90.00|200ml bottle
stomach|Oral Saline|10.25 g|Oral Rehydration Salts|6.00|1 sachet
allergy|Cetirizine|10 mg|Cetirizine Hydrochloride|30.00|10's strip
allergy|Fexofenadine|120 mg|Fexofenadine Hydrochloride|90.25|10's strip
allergy|Montelukast|10 mg|Montelukast Sodium|175.00|10's strip
allergy|Salbutamol Inhaler|100 mcg|Salbutamol|250.00|200 puffs
diabetes|Metformin|500 mg|Metformin Hydrochloride|50.00|10's strip
diabetes|Metformin XR|1000 mg|Metformin Hydrochloride|100.00|10's strip
diabetes|Gliclazide|80 mg|Gliclazide|80.00|10's strip
diabetes|Linagliptin|5 mg|Linagliptin|220.00|10's strip
diabetes|Sugar Test Strips|50 strips|Glucose Test Strips|950.00|1 box
heart|Amlodipine|5 mg|Amlodipine Besilate|55.00|10's strip
heart|Losartan|50 mg|Losartan Potassium|100.00|10's strip
heart|Bisoprolol|2.5 mg|Bisoprolol Fumarate|60.00|10's strip
heart|Atorvastatin|10 mg|Atorvastatin Calcium|120.00|10's strip
heart|Aspirin|75 mg|Acetylsalicylic Acid|8.00|10's strip
vitamins|Vitamin C|250 mg|Ascorbic Acid|19.00|10's strip
vitamins|Vitamin D3|20000 IU|Cholecalciferol|120.00|4's strip
vitamins|Calcium + D3|500 mg + 200 IU|Calcium Carbonate + Cholecalciferol|210.00|30's pot
vitamins|Iron + Folic Acid|150 mg + 0.5 mg|Carbonyl Iron + Folic Acid|40.00|10's strip
vitamins|Zinc Syrup|10 mg/5 ml|Zinc Sulfate|50.00|100ml bottle`;

/**
 * Ids follow the row order from 7001, so a row inserted in the middle renumbers all those after
 * it. The trim matters: the table starts with a line break, which would otherwise become an empty
 * first product.
 */
export const medicines: (MedEasyProduct & { category: string })[] = shelf
  .trim()
  .split('\n')
  .map((row, index) => {
    // The price stays text, which keeps the trailing zero of "160.50".
    const [category = '', medicine_name = '', strength = '', generic_name = '', price = '', pack = ''] = row.split('|');
    // parseInt stops at the first character that is not a digit: "10's strip" gives 10 and "60ml
    // bottle" gives 60.
    const unit_size = Number.parseInt(pack, 10);
    // The unit is the rest after the digits, such as "'s strip" or "ml bottle"; "1 sachet" leaves
    // " sachet" with its leading space. The cut relies on the parsed number being as long as its
    // text, so a pack must begin with a whole number without leading zeros.
    const unit = pack.slice(String(unit_size).length);
    return {
      id: 7001 + index,
      category,
      medicine_name,
      strength,
      generic_name,
      unit_prices: [{ price, unit_size, unit }],
    };
  });
