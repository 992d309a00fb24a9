/*
 * Holds the posts that a new world starts with, as plain data: there is no function here, only a
 * shape and a list. An entry carries its age in hours instead of a date, and names instead of
 * player numbers, so it does not depend on the moment at which a world begins. The shape also
 * serves the list in firstRooms.ts, which is where showsRoom is set. An entry needs an author, an
 * age and a text; the rest is left out where it does not apply. A new entry belongs at the place
 * that its age gives it, because the list runs from newest to oldest.
 */
import type { PhotoName } from '../../../art/photos/photos.ts';
import type { PostButton } from '../posts.ts';

/** A post that stands on the walls of a new world. Everybody goes by name. */
export interface FirstPost {
  /**
   * A plain string, so the compiler does not notice a misspelt name; it has to be written in
   * exactly the same way wherever the same person turns up. Teal Fox, for example, is the author
   * of two entries, the owner of the wall in a third, and a commenter below others. Some names,
   * such as Snow Pear and Ginger Moth, occur only in comments. One author may have several
   * entries, so the name does not identify a post.
   */
  by: string;
  /** Hours before the world began. */
  ago: number;
  /**
   * Hashtags have no field of their own: they stand inside the text, at the end or in the middle
   * of a sentence, as in "News about the #bluebutton: it was not in my soup". They are all in
   * lower case, which agrees with globalPosts, where the tag that is searched for is put into
   * lower case first. Line breaks are written as \n, and an empty line between paragraphs as two
   * of them. The entry by Marel is the one that holds markup instead of plain words, so a change
   * to how texts are handled has to be tried on that one as well.
   */
  text: string;
  /**
   * The picture of the post itself, not to be confused with the plural field below, which holds
   * the answers of a poll. PhotoName limits it to known pictures, so a wrong name fails when types
   * are checked. The type would let an entry have this together with look or showsRoom, but no
   * entry does: each shows one kind of picture at most. Keep to that when you add one. The photo
   * by Rusty Kite is 'kites', while the entry by Coral Scarf with look 5 has no photo.
   */
  photo?: PhotoName;
  /** A picture of their own room, from which others get there. */
  showsRoom?: true;
  /** Answers of a poll: words, or photos. */
  answers?: string[];
  /**
   * Used instead of the answers in words, never beside them: Thread Cat offers 'hats', 'baskets',
   * 'shoes' and 'snow', while Marble Bee has four sentences and no photos. The type does not
   * enforce this choice. What makes an entry a poll is one of these two fields; the #poll in its
   * text is a hashtag like others and has to be written separately. A picture may be an answer
   * here and the photo of a different post, as 'hats' is.
   */
  photos?: PhotoName[];
  /** Shows how they are dressed, before the background of this number. */
  look?: number;
  /** Only for friends. */
  forFriends?: true;
  /** On whose wall. */
  on?: string;
  /**
   * Names of people who are connected with the post. They need not occur in the text: Rusty Kite
   * tags Waffle Wind and Acorn Pilot without a word about either. The reverse holds too, since a
   * name in the text tags nobody by itself in this data. Authors do not tag themselves here.
   */
  tagged?: string[];
  /**
   * Names of those who passed the post on, always others than its author. In feeds.ts a share is a
   * row of its own beside the post, with the time of the share instead of the time of writing, and
   * it shows up in friendPosts and profilePosts but not in globalPosts. If the three names below
   * the entry by Fern Whistle become three shares, somebody who is friends with the author and all
   * three finds the post four times. None of the entries that are only for friends has a name
   * here.
   */
  sharedBy?: string[];
  comments?: [by: string, words: string][];
  /**
   * A label together with the command that goes with it. Some commands need more than their name:
   * 'to_billing' stands alone, while 'hashtag_search_gwall' comes with the hashtag to look for.
   * That hashtag is written without its sign, 'buttons', although the label says "See #buttons".
   * Label and action are separate values, so change both when the button is to lead somewhere
   * else.
   */
  button?: PostButton;
  /**
   * Like showsRoom and forFriends this can only be true or absent; writing false is a type error,
   * and a missing field counts as no. The two entries that have it also have a button, but the
   * type does not tie the two together. The mark is independent of the author's name, so another
   * post by Button Museum would need it again.
   */
  isAd?: true;
}

/** Newest first. */
export const FIRST_POSTS: FirstPost[] = [
  {
    by: 'Lemon Sock',
    ago: 0.1,
    text: 'Has anybody seen my blue button? It is round, it is blue, and it has four holes like all the others. #bluebutton',
    comments: [
      ['Domino Duck', 'Is it in your other sock?'],
      ['Lemon Sock', 'I looked. There was a raisin.'],
      ['Inky Otter', 'Keep the raisin. You never know.'],
    ],
  },
  {
    by: 'Rusty Kite',
    ago: 0.3,
    photo: 'kites',
    text: 'First flight of the year! The small one is faster, but the big one has better manners. #kites',
    tagged: ['Waffle Wind', 'Acorn Pilot'],
    sharedBy: ['Pocket Owl', 'Plum Comet'],
    comments: [
      ['Waffle Wind', 'The wind says hello. It has heard about your tail.'],
      ['Pebble Song', 'How did you make the bows?'],
      ['Rusty Kite', 'Old shoelaces. Ask the shoes first.'],
    ],
  },
  {
    by: 'Marble Bee',
    ago: 0.8,
    text: 'The hat club needs a new rule. Which one? #hatclub #poll',
    answers: ['Hats on at breakfast', 'One hat for each ear', 'Every dog gets a hat', 'No rules, only hats'],
    comments: [
      ['Thread Cat', 'Two of these are the same if you are a dog.'],
      ['Sunday Hat', 'I have waited for this day.'],
    ],
  },
  {
    by: 'Berry Boots',
    ago: 1.2,
    photo: 'dogInHat',
    text: 'Biscuit has eaten half of the scarf. The other half looks much better on him than on me anyway.',
    comments: [['Honey Spoon', 'Now it is a bow tie. Very elegant!']],
  },
  {
    by: 'Coral Scarf',
    ago: 1.5,
    look: 5,
    text: 'Market day! Everything I wear has at least one pocket. I have counted nine. #look',
    comments: [
      ['Domino Duck', 'What is in the ninth?'],
      ['Coral Scarf', 'The list of the other eight.'],
    ],
  },
  {
    by: 'Inky Otter',
    ago: 1.9,
    text: "Riddle of the day: I have an eye, but I can't see. I go through everything, and I always bring my tail. What am I? #riddle",
    comments: [
      ['Badger Bus', 'A ghost cat'],
      ['Coral Scarf', 'A needle!'],
      ['Inky Otter', 'Coral Scarf has it. But I like the ghost cat, too.'],
    ],
  },
  {
    by: 'Pocket Owl',
    ago: 2.5,
    forFriends: true,
    photo: 'night',
    text: 'I stayed awake to count the stars over the hill. At 212 the fox began to snore and I had to start again.',
    comments: [['Violet Ant', "Start with the big ones. The small ones don't mind waiting."]],
  },
  {
    by: 'Button Museum',
    ago: 2.6,
    photo: 'shoes',
    isAd: true,
    text: 'We have tidied up our cupboard, and there is something for everybody in it. Write KITE-2407 into Extras, under Code. It works once, and costs nothing.',
    button: { words: 'Open Extras', action: { cmd: 'to_billing' } },
  },
  {
    by: 'Domino Duck',
    ago: 3.1,
    text: 'News about the #bluebutton: it was not in my soup. I am writing this because people have asked.',
    comments: [
      ['Lemon Sock', 'Thank you for looking!'],
      ['Toast Dragon', 'What kind of soup?'],
      ['Domino Duck', 'Alphabet. It said ZOP.'],
    ],
  },
  {
    by: 'Thread Cat',
    ago: 4,
    text: 'I have cloth for one more thing this week. You choose, I sew. #sewing #poll',
    photos: ['hats', 'baskets', 'shoes', 'snow'],
    sharedBy: ['Marble Bee', 'Ribbon Seal'],
    comments: [
      ['Snow Pear', '🧢🧢🧢'],
      ['Fern Whistle', 'The tree, please. My room is the only forest without one.'],
    ],
  },
  {
    by: 'Paper Fish',
    ago: 5.5,
    forFriends: true,
    text: 'I have practised my poem for tomorrow eleven times. My Fenby knows it now. If I forget a line I will look at the Fenby.',
    comments: [
      ['Sunday Hat', 'You will be great. And the Fenby, too.'],
      ['Teal Fox', 'I will sit in the first row and clap quietly!'],
    ],
  },
  {
    by: 'Waffle Wind',
    ago: 7,
    photo: 'friends',
    text:
      'Today we went to the hill with eleven kites. One of them is still up in the tree.\n\n' +
      'It began very well. The wind came from the left, as it does on Thursdays, and the first five kites went up like soup that boils over. Then Badger Bus sneezed. I am not saying that it was the sneeze. But kite number six turned round, looked at us, and went for a walk on its own.\n\n' +
      'We ran after it. Seven, eight and nine came along, because we had forgotten to let go of them. Number ten tied a knot around number eleven. It was a good knot, Acorn Pilot has drawn it.\n\n' +
      'In the end we counted: ten kites, four children, one fox that is not ours. Number six sits in the big tree behind the spool houses. It looks happy. We wave to it when we pass.\n\n' +
      'Next week we bring a ladder and some cake. The cake is for us. #kites',
    tagged: ['Badger Bus', 'Acorn Pilot', 'Rusty Kite'],
    sharedBy: ['Cotton Cloud', 'Star Noodle', 'Pocket Owl'],
    comments: [
      ['Badger Bus', 'It WAS the sneeze. I am sorry, number six.'],
      ['Acorn Pilot', 'The knot has a name now. It is called Gerald.'],
      ['Cotton Cloud', 'I saw it from my window! It has made friends with a bird.'],
      ['Mint Robot', 'Ladder: ready. Cake: not ready.'],
    ],
  },
  {
    by: 'Marel',
    ago: 9,
    text:
      '<div nofilter="true"><b>Good morning, everybody!</b><br>I have sewn a new pocket. It is still <i>empty</i>.<br>' +
      'Who is new here? Say hello below!</div>',
    comments: [
      ['Poppy Seed 7', 'Hello! I am almost new.'],
      ['Moon Pocket', 'Hello! I came on Monday and I already have a hat.'],
      ['Fern Whistle', 'Welcome, both of you. The hat is a good start.'],
    ],
  },
  {
    by: 'Moss Knight',
    ago: 11,
    photo: 'bear',
    text: 'My bear is afraid of thunder. So am I. We have agreed that we will hide under the same blanket and never tell anybody.',
    sharedBy: ['Velvet Frog'],
    comments: [
      ['Plum Comet', 'You have just told everybody.'],
      ['Moss Knight', 'Oh.'],
      ['Ribbon Seal', 'There is room under my blanket as well.'],
    ],
  },
  {
    by: 'Teal Fox',
    ago: 12,
    look: 4,
    text: 'Dressed for the wood. If I stand still, I am a bush. #look',
    comments: [
      ['Pocket Owl', 'A very friendly bush.'],
      ['Inky Otter', 'I sat beside you and did not notice!'],
    ],
  },
  {
    by: 'Sunday Hat',
    ago: 13,
    on: 'Teal Fox',
    text: 'I found your glove! It was inside my hat. That explains a lot about today.',
  },
  {
    by: 'Teal Fox',
    ago: 15,
    photo: 'fox',
    text: 'My fox can sit! It can also do the opposite, and that is what it does most of the day.',
    sharedBy: ['Paper Fish'],
    comments: [
      ['Lemon Sock', 'What is the opposite of sitting?'],
      ['Pocket Owl', 'A Tuesday.'],
      ['Violet Ant', 'So soft! Can it meet my hare?'],
    ],
  },
  {
    by: 'Cloud Painter',
    ago: 17,
    text: 'You can mix any colour from three others, apart from the colour of the sky just before it snows. I have tried since lunch. #art',
    comments: [['Jelly Lamp', 'Try grey, then think of mint.']],
  },
  {
    by: 'Button Museum',
    ago: 18,
    photo: 'baskets',
    isAd: true,
    text: 'Did you know? The oldest button in our museum has no holes. Somebody forgot them, a very long time ago. Come and look at what others say about buttons.',
    button: { words: 'See #buttons', action: { cmd: 'hashtag_search_gwall', hashtag: 'buttons' } },
  },
  {
    by: 'Velvet Frog',
    ago: 20,
    photo: 'pumpkins',
    text: 'They are called Bert and Even Bert. Bert is the small one.',
    comments: [['Honey Spoon', 'Hello Bert. Hello Even Bert.']],
  },
  {
    by: 'Silk Pirate',
    ago: 23,
    text: "Treasure hunt! Here is the map, it rhymes:\nTwo steps from where the kite got stuck,\nthen turn around three times for luck.\nWalk past the house with the silver hat,\nand ask the cat. (It knows. It's that.)\n#treasure",
    sharedBy: ['Acorn Pilot', 'Tin Parrot'],
    comments: [
      ['Tin Parrot', 'I asked the cat. It wants fish first.'],
      ['Mint Robot', 'I turned three times and now I live here.'],
      ['Silk Pirate', 'You are all very close.'],
    ],
  },
  {
    by: 'Honey Spoon',
    ago: 26,
    text: 'What do you put on pancakes? #pancakes #poll',
    answers: ['Sugar', 'Jam', 'Cheese', 'Another pancake'],
    comments: [['Toast Dragon', 'Another pancake is not a topping, it is a promise.']],
  },
  {
    by: 'Drummel',
    ago: 28,
    text: "A good password is like underwear: change it now and then, and don't lend it to friends. Nobody from Tesku will ever ask you for yours.",
    comments: [['Domino Duck', 'I will never forget this.']],
  },
  {
    by: 'Violet Ant',
    ago: 30,
    forFriends: true,
    photo: 'hare',
    text: 'This is Clover. Clover has eaten my homework, and this time it is really true.',
    comments: [['Teal Fox', 'I believe you. Clover looks like somebody who likes maths.']],
  },
  {
    by: 'Coral Scarf',
    ago: 33,
    text: 'I was nervous about my first day here, and then three people said hello before I had found my shoes. Thank you! #thanks',
    sharedBy: ['Cotton Cloud'],
    comments: [
      ['Berry Boots', 'The shoes are always by the door. Or on the Fenby.'],
      ['Quiet Drum', 'Nice that you are here.'],
    ],
  },
  {
    by: 'Silk Pirate',
    ago: 34,
    look: 3,
    text: 'Not all pirates own a ship. I own very good shoes for standing on the beach. #look',
    sharedBy: ['Thread Cat'],
    comments: [['Paper Fish', 'The sea says hello. It likes the shoes.']],
  },
  {
    by: 'Acorn Pilot',
    ago: 36,
    photo: 'house',
    text: 'We measured it: a spool house is exactly 400 buttons high. The last one was difficult, because of the wind. #buttons',
    tagged: ['Waffle Wind'],
    comments: [
      ['Lemon Sock', 'Was one of them blue?'],
      ['Acorn Pilot', 'Many. I will look at each one again.'],
    ],
  },
  {
    by: 'Plum Comet',
    ago: 39,
    text: 'If you wish for something when a comet passes, you should be quick. If you wish for something when I pass, please say it loudly.',
  },
  {
    by: 'Star Noodle',
    ago: 42,
    text: 'I wrote a song with only two notes. My sister says that one of them is too much.',
    comments: [
      ['Pebble Song', 'Which one do you like better?'],
      ['Star Noodle', 'The second one. It works so hard.'],
    ],
  },
  {
    by: 'Marble Bee',
    ago: 47,
    photo: 'hats',
    text: 'All hats of the #hatclub after the big wash. They have never been so close to each other.',
    tagged: ['Sunday Hat', 'Thread Cat'],
    comments: [['Sunday Hat', 'Mine is the shy one in the middle.']],
  },
  {
    by: 'Quiet Drum',
    ago: 52,
    text: "Sometimes I read everything here and don't write anything. I just wanted to say that I am there, and that I like it.",
    sharedBy: ['Fern Whistle', 'Moss Knight'],
    comments: [
      ['Fern Whistle', 'We like it that you are there.'],
      ['Pocket Owl', 'Reading is half of a wall.'],
      ['Snow Pear', '💚'],
    ],
  },
  {
    by: 'Toast Dragon',
    ago: 58,
    text: "Recipe for rainy days: 1 blanket, 2 friends, 3 biscuits each. Mix slowly. Don't put it into the oven.",
    comments: [['Jelly Lamp', 'I made it twice.']],
  },
  {
    by: 'Pebble Song',
    ago: 64,
    photo: 'pilus',
    text: 'A Bobble, a Sock and a Mitt came to visit today, all at once. I only have two chairs! #pilus',
    comments: [['Marble Bee', 'The Sock can sit in a shoe.']],
  },
  {
    by: 'Fern Whistle',
    ago: 71,
    text: 'Level 100! I would like to thank my left hand, which held the needle, and my right hand, which found it again every time.',
    sharedBy: ['Moss Knight', 'Silk Pirate', 'Ribbon Seal'],
    comments: [
      ['Moss Knight', 'We have baked something. It is round, like the two zeros.'],
      ['Ginger Moth', '🎉🎉🎉'],
      ['Olive Rocket', 'How many stars are there after 100?'],
      ['Fern Whistle', 'Just one. But now I polish it on Sundays.'],
    ],
  },
  {
    by: 'Olive Rocket',
    ago: 79,
    text: 'Plan for the weekend: build a rocket from boxes, fly to the moon, be home for dinner. Who comes along? There are 3 seats and a half.',
    comments: [
      ['Biscuit Bear', '🚀🐻'],
      ['Badger Bus', 'I take the half!'],
    ],
  },
  {
    by: 'Jelly Lamp',
    ago: 88,
    photo: 'cat',
    text: 'I knitted this hat for the cat. The cat has looked at the hat. The hat is mine now.',
    comments: [['Thread Cat', 'That is how it goes. Ask me.']],
  },
  {
    by: 'Tin Parrot',
    ago: 97,
    text: 'Does anybody know a word that rhymes with orange? It is for a birthday card, and the birthday is today.',
    comments: [
      ['Silk Pirate', 'Door hinge, if you say it fast.'],
      ['Tin Parrot', 'Happy birthday, little orange, I have oiled your squeaky door hinge. Thank you!'],
    ],
  },
  {
    by: 'Mint Robot',
    ago: 110,
    text: 'I am not a robot. I only like to count things. Today: 14 birds, 3 umbrellas, 1 very long sandwich.',
  },
  {
    by: 'Ribbon Seal',
    ago: 124,
    photo: 'snow',
    text: 'It snowed on our side of the hill and nowhere else. We have put up a sign: please knock.',
    comments: [['Sandy Socks', 'Knock knock. I brought a carrot.']],
  },
  {
    by: 'Cotton Cloud',
    ago: 140,
    text: 'When you are sad, look at clouds. They have no plans either, and they get everywhere.',
    sharedBy: ['Quiet Drum'],
    comments: [['Coral Scarf', 'I have written this on my wall at home.']],
  },
  {
    by: 'Zigzag',
    ago: 167.4,
    text: 'We have cloth, thread and a whole Saturday. What shall we sew? #sewing #poll',
    answers: ['A kite with a long tail', 'A hat for a dog', 'A bag for apples', 'A tent for two'],
    comments: [['Sandy Socks', 'If the tent wins I bring the torch.']],
  },
  {
    by: 'Sandy Socks',
    ago: 190,
    text: 'Which pet should be on our team shirt? #poll',
    photos: ['fox', 'hare', 'bear', 'cat'],
    comments: [['Zigzag', 'The poll has ended, but the bear still looks at me.']],
  },
];
