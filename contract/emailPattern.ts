/** What passes as an e-mail address, without the blanks around it. */
export const EMAIL_REGEXP = /^[^@\s]+@[^@\s]+\.[^.@\s]+$/;
