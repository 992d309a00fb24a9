/**
 * What players can say they like. Whoever searches types the first word that comes to mind, so each thing stands here by the
 * name that children have for it. Neighbours have something in common: the realm's own players like a few in a row.
 */
export const INTERESTS = `
  Animals, Pets, Cats, Kittens, Dogs, Puppies, Horses, Ponies, Riding, Rabbits, Hamsters, Guinea pigs, Birds, Parrots,
  Owls, Penguins, Chickens, Cows, Sheep, Foxes, Wolves, Bears, Pandas, Lions, Tigers, Elephants, Monkeys, Fish, Sharks,
  Dolphins, Whales, Turtles, Frogs, Snakes, Spiders, Bugs, Bees, Butterflies,
  Unicorns, Dragons, Dinosaurs, Mermaids, Fairy tales, Princesses, Castles, Pirates, Wizards, Ghosts, Monsters, Zombies,
  Robots, Aliens, Ninjas, Superheroes, Fantasy, Detective stories, Scary stories, Reading, Books, Comics, Manga, Anime,
  Cartoons, Films, Movies, Cinema, TV series, Funny videos, Comedy, Jokes, Pranks, Memes, Riddles, Drama, Theatre, Acting,
  Musicals, Circus, Magic tricks, Poems, Writing, Diaries, Languages,
  Video games, Gaming, Computer games, Online games, Phone games, Building games, Racing games, Computers, Coding,
  Programming, Making videos, Photography, Selfies, Board games, Card games, Trading cards, Chess, Puzzles, Party games,
  Building bricks, Model trains, Toy cars, Dolls, Teddy bears, Cuddly toys, Slime, Playgrounds, Tree houses,
  Football, Soccer, Basketball, Volleyball, Handball, Netball, Tennis, Table tennis, Badminton, Cricket, Rugby, Hockey,
  Baseball, Golf, Bowling, Gymnastics, Cheerleading, Trampolines, Running, Sports, Judo, Karate, Boxing, Archery,
  Climbing, Swimming, Diving, Surfing, Sailing, Fishing, Skiing, Snowboarding, Ice skating, Skateboarding, Roller skates,
  Scooters, Cycling, Bikes, Parkour, Yoga,
  Cars, Motorbikes, Tractors, Trains, Planes, Rockets, Space, Moon and stars, Science, Experiments, Inventions, Maths,
  History, Maps, School, Travelling, Holidays, Beach, Oceans, Camping, Hiking, Scouts, Nature, Flowers, Plants, Gardening,
  Weather, Snow, Kites, Treasure hunts,
  Music, Pop music, Rock music, Rap, Hip hop, Kpop, Singing, Karaoke, Guitar, Piano, Drums, Violin, Dancing, Dance shows,
  Ballet, Street dance, Parties, Birthdays, Christmas, Halloween, Sleepovers, Friends, Family,
  Art, Drawing, Painting, Colouring, Crafts, DIY, Sewing, Knitting, Bracelets, Jewellery, Stickers, Fashion, Clothes,
  Shoes, Shopping, Makeup, Painted nails, Hairstyles, Decorating,
  Baking, Cakes, Cookies, Cooking, Food, Pizza, Pasta, Sushi, Pancakes, Fruit, Chocolate, Sweets, Candy, Ice cream,
  Bubble tea, Sleeping
`
  .split(',')
  .map((interest) => interest.trim());
