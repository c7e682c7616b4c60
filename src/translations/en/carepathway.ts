export default {
  heading: 'Vitalis',
  title: 'The 5 Care Pathways',
  upgrade_membership_button: 'Upgrade Membership',
  tier_n_services_title: 'Tier / Available Services',
  basic: 'Basic',
  standard: 'Standard',
  premium: 'Premium',
  current_tier: 'Current Tier',
  view_details: 'View Details',
};
