import { addressOf, type PagePicture } from '#assets';
import { pagePictures } from '#assets/catalog';

type ButtonPicture = Extract<PagePicture, `ieButton${string}`>;

const isButton = (picture: PagePicture): picture is ButtonPicture => picture.startsWith('ieButton');

/** Where the pictures of the touch buttons lie. They belong to the page, so the game's renderer knows nothing of them. */
export const mobileButtonImages = Object.fromEntries(
  pagePictures.filter(isButton).map(picture => [picture, addressOf(picture)]),
) as Readonly<Record<ButtonPicture, string>>;
