export default {
  aboutUs: 'About Us',
  diabetes_management_title: 'Diabetes Management Program',
};
