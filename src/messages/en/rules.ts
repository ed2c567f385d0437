/**
 * English rules of Chkobba, Belote and W7ayda, in short titled steps with worked examples. The
 * texts only describe play, so a change to scoring has to be carried over here by hand, including
 * labels that repeat a number, such as the 11 in `countBody` and `chipTarget`. The Belote ledgers
 * use rounded points: on a call of 120 with cards 130–32, the 32 becomes 30, giving 130–30 in
 * Simple and 120 + 130 = 250 to 30 in Contré. A call of 90 with 84 fails because 84 rounds to 80,
 * so defenders get 160, or 90 + 160 = 250.
 */
export const enRules = {
  'rules.title': 'Rules',
  'rules.description': 'Step by step, no lectures. Learn at the table, then customize before playing.',
  'rules.customize': 'Customize {game}',
  'rules.chkobba.deckTitle': 'The deck',
  'rules.chkobba.deckBody': '40 cards, with no 8s, 9s or 10s. Three each, four face up on the table.',
  'rules.chkobba.captureTitle': 'Capture',
  'rules.chkobba.captureBody':
    'Take a card of the same value, or several that add up to it: a 7 takes a 2 and a 5.',
  'rules.chkobba.sweepTitle': 'Chkobba!',
  'rules.chkobba.sweepBody': "Clear the whole table and score +1. Say it out loud, that's the law.",
  'rules.chkobba.sweepChipCleared': 'Table cleared',
  'rules.chkobba.sweepChipPlus': '+1 Chkobba',
  'rules.chkobba.countTitle': 'Count up',
  'rules.chkobba.countBody':
    'Karta (most cards) · Dinari (most ♦) · Sab3a (the 7♦) · Bermila (most 7s). First to 11 wins. If both cross it, the higher total wins; an exact tie plays another round.',
  'rules.chkobba.chipKarta': 'Karta',
  'rules.chkobba.chipDinari': 'Dinari',
  'rules.chkobba.chipEl7aya': 'El 7aya',
  'rules.chkobba.chipBermila': 'Bermila',
  'rules.chkobba.chipTarget': 'First to 11',
  'rules.belote.deckTitle': 'Players and deck',
  'rules.belote.deckBody':
    'Four players in two fixed teams, with partners facing each other. The deck holds 32 cards: A, 10, R, D, V, 9, 8 and 7. Everyone gets eight.',
  'rules.belote.chipTeams': '4 players · 2 teams',
  'rules.belote.chipDeal': '8 cards each',
  'rules.belote.auctionTitle': 'The auction',
  'rules.belote.auctionBody':
    'The player left of the dealer calls first. Choose one of the four trump suits and bid 90–160 in steps of 10, or announce Capot. Every new bid must be higher; there is no 80, all-trump or no-trump.',
  'rules.belote.auctionOpening':
    'Four opening passes cancel the deal. After a bid, three passes in a row close the auction.',
  'rules.belote.auctionHigh':
    'Calls of 170 or 180 require the bidder to hold R + D in the chosen trump suit.',
  'rules.belote.doubleTitle': 'Contré and Surcontré',
  'rules.belote.doubleBody':
    'An opponent can double the current contract with Contré. The bidder accepts it or answers Surcontré, and play starts at once.',
  'rules.belote.chipContre': 'Contré · ×2',
  'rules.belote.chipSurcontre': 'Surcontré · ×4',
  'rules.belote.playTitle': 'Playing a trick',
  'rules.belote.playBody':
    'The player left of the dealer leads the first trick. The highest trump takes it; with no trump, the highest card of the suit led. Whoever wins leads the next one.',
  'rules.belote.followRule':
    'Follow the suit led whenever you can. When trump is led, play a higher trump if you have one.',
  'rules.belote.cutRule':
    'No card of the suit led and an opponent is winning? You must cut with trump, and beat a trump already played if you can.',
  'rules.belote.partnerRule':
    'While your partner is winning, discard what you like. If they cut with trump and you play trump too, beat it when you can. With neither the suit led nor trump, play any card.',
  'rules.belote.orderTitle': 'Card order and points',
  'rules.belote.orderBody':
    'Trump changes how strong a card is and what it is worth. Each row runs from strongest to weakest, with the exact points.',
  'rules.belote.trumpOrder': 'Trump · V 20, 9 14, A 11, 10 10, R 4, D 3, 8 0, 7 0',
  'rules.belote.plainOrder': 'Other suits · A 11, 10 10, R 4, D 3, V 2, 9 0, 8 0, 7 0',
  'rules.belote.lastTrick': 'The eighth and final trick adds 10 points.',
  'rules.belote.beloteTitle': 'Belote-Rebelote',
  'rules.belote.beloteBody':
    'The R and D of trump in one hand are worth +20. Say "Belote" with the first one you play and "Rebelote" with the second. The 20 counts toward the call, is never doubled, and is lost with the rest when the contract fails.',
  'rules.belote.highCall':
    "The bidder's +20 helps make any numeric contract. For a call of 170 or 180, the bidder still has to hold the pair personally.",
  'rules.belote.roundTitle': 'Round, Capot and match',
  'rules.belote.roundBody':
    'Card points are rounded to the nearest 10 before checking the contract: 85 rounds to 90, so a call of 90 can succeed against 77. Eight tricks contain 162 exact points including the final-trick bonus.',
  'rules.belote.capotRule':
    'Capot means winning all eight tricks. A called Capot ends as soon as the defenders take one; a numeric round ends once its best possible rounded score can no longer reach the call.',
  'rules.belote.targetRule':
    "The first team to the table's target, 1000 or 2000, wins. If both cross it, the higher total wins; an exact tie plays on.",
  'rules.belote.timerRule':
    'When your time runs out, the table passes for you, accepts a pending Contré, or plays your weakest legal card.',
  'rules.belote.modesTitle': 'The two scoring modes',
  'rules.belote.modesBody':
    'The auction, the tricks, the card values and the bonuses are the same in both. Only the points written in the ledger change.',
  'rules.belote.simpleTitle': 'Simple',
  'rules.belote.simpleBody':
    'Contract made: both teams bank their rounded card points. Contract failed: the defenders bank 160 and the attackers 0. A Capot nobody called is worth 250, a called one 500. A doubled numeric round is winner-takes-all on a base of 160.',
  'rules.belote.simpleMade': 'Call 120 · cards 130–32 → ledger 130–30',
  'rules.belote.simpleFailed': 'Call 90 · attackers make 84 → defenders 160',
  'rules.belote.advancedTitle': 'Contré',
  'rules.belote.advancedBody':
    'Contract made: the attackers bank the call plus their rounded card points, and the defenders keep theirs. Contract failed: the defenders bank the call plus 160. All eight tricks on a numeric call are worth the call plus 250. A called Capot is worth 500 made and 410 failed. When doubled, this base becomes winner-takes-all.',
  'rules.belote.advancedMade': 'Call 120 · cards 130–32 → ledger 250–30',
  'rules.belote.advancedFailed': 'Call 90 · attackers make 84 → defenders 250',
  'rules.belote.multiplierNote':
    "With Contré or Surcontré, the winner takes everything: the mode's base result, ×2 or ×4.",
  'rules.belote.bonusNote':
    'The Belote-Rebelote +20 is added at the very end and never multiplied. A bidder who goes down scores nothing, and the 20 goes to the defenders with the rest.',
  'rules.w7ayda.badge': 'Café-flavored · original Tarvelo cards',
  'rules.w7ayda.matchTitle': 'Match the discard',
  'rules.w7ayda.matchBody':
    'Everyone gets seven cards. On your turn, play the active color, the same number or the same action. A Wild lets you choose the next color.',
  'rules.w7ayda.actionsTitle': 'Action cards change the turn',
  'rules.w7ayda.actionsBody':
    'Skip misses the next player, Reverse turns the table around, and +2 hands the next player two cards. With two players, Reverse also skips.',
  'rules.w7ayda.wildTitle': 'Use Wild +4 honestly',
  'rules.w7ayda.wildBody':
    'Play a +4 only when you hold no card of the active color. Caught bluffing, you take the penalty yourself. Challenge an honest +4 and you draw two cards more.',
  'rules.w7ayda.callTitle': 'Call W7ayda at one card',
  'rules.w7ayda.callBody':
    'Arm W7ayda before playing down to one card. If you forget, opponents have three seconds to catch you and add two cards.',
  'rules.w7ayda.scoreTitle': 'Empty your hand and score',
  'rules.w7ayda.scoreBody':
    'Number cards keep face value, action cards are worth 20, and Wild cards are worth 50. A round can stand alone or continue to 250 or 500.',
  'rules.w7ayda.houseTitle': 'Friend-room variants',
  'rules.w7ayda.houseBody':
    'Tables with friends can add their own twists: stack penalties, Jump-in with the exact same card, swap hands on a 7, pass every hand around on a 0, or draw until a card can be played.',
  'rules.w7ayda.cafeTitle': 'The Tarvelo Coffee pack',
  'rules.w7ayda.cafeBody':
    'Baddel swaps two hands. Doura passes every hand around. Lamma gives each rival a card. 9ahwa gives you another turn. Each one is a Wild worth 50.',
  'rules.w7ayda.catalogTitle': 'Complete W7ayda card catalog',
  'rules.w7ayda.catalogBody':
    'There are 58 distinct designed faces. Duplicate counts make 108 classic physical cards, or 112 with the optional four-card Coffee pack.',
  'rules.w7ayda.classicCount': 'Classic deck · 108 cards',
  'rules.w7ayda.cafeCount': 'Coffee deck · 112 cards',
  'rules.w7ayda.cardBack': 'Card back',
  'rules.w7ayda.colorRed': 'Tarvelo red · diamonds',
  'rules.w7ayda.colorBlue': 'Sidi Bou blue · waves',
  'rules.w7ayda.colorGreen': 'Olive green · chevrons',
  'rules.w7ayda.colorGold': 'Gold · stars',
  'rules.w7ayda.wildCafe': 'Wild · Coffee',
  'rules.w7ayda.legal': 'Legal',
  'rules.w7ayda.illegal': 'Illegal',
  'rules.w7ayda.copyCount': '×{count}',
}
