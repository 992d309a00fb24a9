/*
 * Keeps a stock of posts for later days and turns the text of one into all its finished wordings.
 * An entry is a pattern rather than a post: it names no author and no time, and its text may hold
 * groups of choices in braces. versionsOf resolves these groups one after the other by calling
 * itself, and returns plain strings without changing the list. It works on the text alone, so a
 * photo, a look or the answers of a poll stay the same for each wording.
 */
import type { PhotoName } from '../../../art/photos/photos.ts';

/** What the realm's own players write when they feel like it. */
export interface LaterPost {
  /** Where it says `{a|b}`, somebody writes "a" and later somebody else "b". */
  text: string;
  /**
   * One picture for all wordings of the text, so each choice has to suit it. The entry with 'hare'
   * may say "three" or "four" and "yesterday" or "tomorrow", but it speaks of a hare in all four
   * versions. In this list an entry with a photo has neither a look nor answers.
   */
  photo?: PhotoName;
  /** Shows one of their looks. */
  look?: true;
  /** Answers of a poll. */
  answers?: string[];
}

/**
 * Groups are combined freely: "a new {word|trick|song|joke}" with "{write|show}" gives 4 × 2 = 8
 * wordings, and each has to read well. Words that depend on each other therefore belong in one
 * group, as in "{S. Socks. Scarf. Smile|B. Boots. Belt. Big hat|C. Cap. Coat. Crumbs}", where the
 * letter must fit the clothes. Hashtags stand outside the braces, so that no wording loses them.
 * Answers are written without braces, because versionsOf never sees them. The order of the entries
 * says nothing about time, unlike that of FIRST_POSTS.
 */
export const LATER_POSTS: readonly LaterPost[] = [
  { look: true, text: 'My look for {the rain|a long walk|doing nothing|a very small party}. #look' },
  {
    look: true,
    text: 'I wore this {to the market|to bed, by mistake|all week} and nobody has {complained|noticed}. #look',
  },
  {
    look: true,
    text: 'A new page in my look book! The {shoes|sleeves|colours} were {my first idea|an accident}. #look',
  },
  { look: true, text: 'If I were a {biscuit|kite|lighthouse|Tuesday}, I would look like this. #look' },
  { text: 'I am looking for somebody to count {birds|clouds|stairs|puddles|buttons} with. I have two good chairs.' },
  { text: "My Fenby has learned a new {word|trick|song|joke}. It is a secret, so I can't {write|show} it here." },
  {
    text: 'What was the best thing about your {day|morning|week}? Mine was a {puddle|pancake|very long worm|warm sock}.',
  },
  {
    text: 'If you find a {needle|thimble|blue thread|silver button} in the grass: it is mine. If it finds you: sorry.',
  },
  {
    text: 'I have sewn a pocket onto my {pillow|umbrella|curtain|blanket|other pocket}. Now {my dreams have|the wind has} somewhere to go. #sewing',
  },
  { text: 'Riddle: What gets bigger the more you take away from it? #riddle' },
  { text: 'Riddle: What has {teeth and never bites|hands and never claps|a neck and no head}? #riddle' },
  { text: 'Riddle: What is full of holes and still holds water? #riddle' },
  {
    text: 'Today I am only wearing things that start with {S. Socks. Scarf. Smile|B. Boots. Belt. Big hat|C. Cap. Coat. Crumbs}.',
  },
  {
    text: 'Does anybody have a spare {shoelace|ribbon|bit of string}? The kite has {grown|a cold|changed its mind}. #kites',
  },
  {
    text: 'I painted my door {yellow|green|pink}, and {three bees have|a snail has|half a parade has} already knocked.',
  },
  { text: 'Who else likes the {crunchy end of the bread|skin on the pudding|last bit of the biscuit|broken noodles}?' },
  {
    text: 'I have made a list of all good {sounds. Number one: a zip|smells. Number one: rain|words. Number one: wobble}. What is yours?',
  },
  { text: 'The wind has taken my {hat|scarf|left mitten|shopping list} for a walk. It promised to be back by six.' },
  { text: 'Shall we all wear something {green|striped|with dots|far too big|borrowed} tomorrow?' },
  { text: 'I finished a whole {book|puzzle|jar of jam} today. Now I miss {everybody in it|it}.' },
  {
    text: 'A friend is somebody who {tells you that there is jam on your nose|waits while you tie your shoes|laughs before the joke is over|keeps you the window seat}.',
  },
  { text: "My {room|shelf|sewing box} is so tidy that I can't find {anything|my other glove|my scissors}." },
  {
    text: 'I tried to draw a {horse. It is a very good table|swan. It is a very good kettle|bicycle. It is a very good pair of glasses} now. #art',
  },
  { text: "News from the kitchen: you can't {toast soup|peel a pancake|fold an egg twice}. #pancakes" },
  { text: 'Is it all right to name a {cloud|puddle|potato|stone}? I have named one {Susan|Gustav|Olga|Mr. Pim}.' },
  { text: 'I have a new {button|zip|buckle} and it fits nothing I own. So I will sew something around it. #buttons' },
  { text: '{Hello|A big wave} to everybody who is {tired|hungry|wearing odd socks|still in bed|already outside}!' },
  { text: 'I am learning to {whistle|juggle|knit|say nothing}. So far I can do it for {four|nine|eleven} seconds.' },
  {
    text: 'My {snail won the race against my tortoise|left shoe won the race against my right shoe|brother won the race against his shadow}. There will be a rematch.',
  },
  {
    text: 'Lost: one {good idea|yawn|tune}. Last seen in the {bath|kitchen|queue for soup}. Please bring it back when you have had it.',
  },
  {
    text: 'I wrote a letter to {the moon|the sea|my old teddy|next summer}. No answer yet, but the {stamp|envelope} was very pretty.',
  },
  {
    text: 'Does {a hat|a scarf|an umbrella} know when it is {raining|Sunday|your birthday}? Mine looks as if it does.',
  },
  {
    text: 'Small thing that went well today: {I opened the jar|the knot came out|I was first at the swing|the toast fell the right way up}. What was yours?',
  },
  {
    text: 'Who would like to be in my {band? We have a drum and a spoon|club? It is for people who like lids|play? There is still a tree free|team? We mostly sit}.',
  },
  {
    text: 'Somebody smiled at me {on the stairs|on the hill|by the spool houses} today. I have passed it on {twice|three times}.',
  },
  {
    text: 'I have decided to be {brave|patient|early} from now on. I will start {after lunch|tomorrow|when the rain stops}.',
  },
  {
    text: 'Rule number one of {pillow forts|picnics|hide and seek|treasure maps}: somebody has to bring {biscuits|a torch|a little brother}.',
  },
  { text: 'What do you call a bear without ears? A b.' },
  {
    text: 'Thank you to whoever {said hello to me|voted for my hat|found my thimble|waited for me} today. It was {nice|the best bit}! #thanks',
  },
  { text: 'My grandmother says that a {stitch|hug|biscuit} in time saves {nine|the day|everything}.' },
  { text: 'I am making a {flag|blanket|map} for all of us. Which {colour|animal|shape} must be on it? #sewing' },
  { text: 'If you could have one more {day in the week|pocket|season|finger}, what would you use it for?' },

  { text: 'The {best|only|last} one of my kite pictures without a {thumb|bird|brother} in it. #kites', photo: 'kites' },
  { text: 'My fox has {heard the word "bath"|been told a secret|seen the biscuits}.', photo: 'fox' },
  { text: 'My hare is {three|four} today! Or {yesterday|tomorrow}. She has eaten the calendar.', photo: 'hare' },
  { text: 'The cat sits next to the hats because the hats {are warm|do not talk|were there first}.', photo: 'cat' },
  {
    text: 'Somebody told this bear that {honey is out|it is Monday|the picnic is cancelled}. We are {hugging him|looking for biscuits}.',
    photo: 'bear',
  },
  { text: 'He thinks that he is {a pirate|the mayor|invisible}. Please play along.', photo: 'dogInHat' },
  { text: 'Us, {just before it rained|after the second cake|pretending to stand still}.', photo: 'friends' },
  { text: 'One of these hats is {mine|haunted|full of soup}. Guess which! #hatclub', photo: 'hats' },
  {
    text: 'I packed for {the weekend|an afternoon|every kind of weather}. Do you think it is enough?',
    photo: 'baskets',
  },
  { text: 'New shoes! They already know the way to {the bakery|the hill|your house}.', photo: 'shoes' },
  { text: 'It was so quiet last night that I could hear {the moon|a snail|somebody thinking}.', photo: 'night' },
  {
    text: 'I knitted {scarves|pullovers|jackets} for the trees. They have not said thank you, but they {stand very straight|look warmer}.',
    photo: 'snow',
  },
  { text: 'Their names are {Plop and Little Plop|Salt and Pepper|Monday and Tuesday}.', photo: 'pumpkins' },
  {
    text: 'When I am big I want to live {here|in the top window|next door to this one}. There has to be a slide, too.',
    photo: 'house',
  },
  {
    text: 'They came for {tea|five minutes|a look at my carpet} and now they {live here|want a story}. #pilus',
    photo: 'pilus',
  },

  {
    text: 'What is the best {breakfast|supper}? #poll',
    answers: ['Pancakes', 'Soup', 'Whatever is left', 'A second one'],
  },
  {
    text: 'Where do the missing {socks|pencils|spoons} go? #poll',
    answers: ['Behind the sofa', 'To the moon', 'The Fenby knows'],
  },
  {
    text: 'Which sound is the {nicest|funniest}? #poll',
    answers: ['A zip', 'Rain on a tent', 'A cat that sneezes', 'Popcorn'],
  },
  {
    text: 'I can only take one of them {on holiday|to the hill|into my pillow fort}. #poll',
    answers: ['A torch', 'A ukulele', 'My cat', 'All the biscuits'],
  },
  { text: 'What should I call my new {kite|hat|snail}? #poll', answers: ['Bertram', 'Zuzu', 'Captain', 'Not Bertram'] },
  {
    text: 'What is the best thing to do when it {rains|snows|is too hot}? #poll',
    answers: ['Go out', 'Stay in', 'Stand in the door'],
  },
];

/** All that people say with a post. */
export function versionsOf(text: string): string[] {
  // Finds the leftmost group: whole is the group with its braces, choices is what stands between
  // them. For "My {room|shelf} is" these are "{room|shelf}" and "room|shelf". The inner part ends
  // at the first closing brace, so groups cannot be nested. When there is no group, exec gives
  // null, and the empty array leaves both names undefined.
  const [whole, choices] = /\{([^}]*)\}/.exec(text) ?? [];
  // This ends the recursion: a text without groups is its own single version, so the result is
  // never empty. The comparison is with undefined on purpose, since an empty pair of braces gives
  // an empty string for choices; that still counts as a group and is simply removed below.
  if (whole === undefined || choices === undefined) return [text];
  // Each choice takes the place of the group, and the call on the new text deals with the groups
  // to its right. "{a|b} {c|d}" first becomes "a {c|d}" and "b {c|d}", and flatMap joins their
  // results into "a c", "a d", "b c", "b d", so the first group changes slowest. No choice can
  // contain a closing brace, so each step leaves one fewer and the recursion ends. The replacement
  // is a function because replace would give a dollar sign in a plain string a special meaning.
  // Equal choices would give equal versions; they are not filtered out.
  return choices.split('|').flatMap((choice) => versionsOf(text.replace(whole, () => choice)));
}
