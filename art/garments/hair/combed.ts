/** Hair combed back to the nape, seen behind the head. */
export const NAPE =
  'M-110 -96C-122 -190 -60 -220 6 -220C84 -220 126 -176 117 -92C114 -64 108 -46 94 -34H-78C-100 -50 -108 -66 -110 -96Z';

/** Hair combed back from a middle parting, and the strands on it. */
export const PARTED =
  'M-92 -46C-110 -50 -118 -76 -114 -100C-116 -182 -60 -217 6 -217C84 -217 124 -174 116 -88C112 -106 104 -124 92 -140C70 -126 44 -130 8 -160C-8 -134 -50 -116 -84 -114C-94 -90 -94 -66 -92 -46Z';
export const PARTED_STRANDS =
  'M6 -162C2 -186 4 -204 8 -214M-20 -142C-50 -130 -76 -136 -104 -126M36 -142C60 -150 88 -150 106 -136';

/** Hair combed back in one arc, without a parting. */
export const ARC =
  'M-92 -44C-110 -50 -117 -76 -113 -100C-116 -182 -60 -218 6 -218C82 -218 123 -174 116 -90C110 -116 96 -138 74 -146C40 -156 -20 -156 -56 -140C-80 -126 -92 -88 -92 -44Z';
