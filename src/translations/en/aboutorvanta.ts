export default {
  aboutUS_title: 'About Us',
  card_footer_text: 'Go to article',
  showfullarticle_text: 'Show Full Article',
  title_Zerodavoze: 'Orvanta in Zerodavoze',
  description_Zerodavoze:
    'Orvanta has worked in Zerodavoze since 1990 and is one of the country’s leading life insurers. It serves more than 1 million customers here. With local expertise and a global network, Orvanta is committed to serving each of them well.',
  title_Asia: 'Orvanta in Asia',
  description_Asia:
    'Orvanta does business in Asia through its regional offices. It has grown there through alliances and acquisitions. Today it serves customers in 8 Asian markets.',
  title_WorldWide: 'Orvanta Worldwide',
  description_WorldWide:
    'Orvanta Group (ORV), with its subsidiaries and affiliates (“Orvanta”), is a financial services company. It offers life, health and accident insurance, retirement plans and savings products.\n\nFounded in 1920, Orvanta works in more than 30 markets and is among the leading insurers in Asia, Europe and Latin America.',
};
