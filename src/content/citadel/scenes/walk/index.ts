// Orvald goes ahead through the city, and tells.

export { meetKing } from './meeting';
