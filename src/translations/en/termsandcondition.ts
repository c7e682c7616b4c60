export default {
  label_back: 'Back',
  privacy_policy_content_1:
    'Zaynax Health (“Zaynax”) may collect, process and record the information that you give for your consultation. It may share this information with third parties, including Orvanta. By using the service, you give your explicit consent to this.',
  privacy_policy_content_2:
    'Zaynax Health may use this information to improve the service. This includes analysis in aggregated or anonymized form.',
  privacy_policy_content_3: 'You agree that Zaynax Health may contact you and send you messages about the program.',
  privacy_policy_content_4:
    'Your information is protected under the information security and privacy policy of Zaynax Health.',
  privacy_policy_content_5:
    'The doctors are not employees of Zaynax Health. Zaynax Health only provides the platform for non-emergency advice and is not liable for a doctor’s advice. Its liability is limited to refunding the fees that you have paid to it.',
};
