/*
 * Builds a row of number cards on a wooden board and turns what is done with them into answers.
 * Add makes the nodes once, and Offer then gives the cards their numbers, makes the target thing a
 * drop place and listens to drops and taps. Both ways meet in Answer, which reacts to a wrong
 * number and raises the event.
 */
using Tovana.Common.Script.BaseFramework.Cameras;

namespace Tovana.Modules.Choices;

/// <summary>Numbers to choose from, at the lower edge of what the camera shows.</summary>
public sealed class NumberTray : Component
{
    private const float CardSize = 150, CardsApart = 215;

    /// <summary>Told of each answer, and whether it is right.</summary>
    public event Action<NumberCard, bool>? Answered;

    public static NumberTray Add(Node stage, int cards)
    {
        var tray = new Node("tray", stage).Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, 120))).Node;
        var board = Board(cards * CardsApart);
        tray.Picture(board, default, board.Size.Y, order: 30);
        for (var i = 0; i < cards; i++)
        {
            // Centres the row on the tray: three cards stand at -215, 0 and 215, four at -322.5,
            // -107.5, 107.5 and 322.5.
            var item = new Node("number", tray) { LocalPosition = new((i - ((cards - 1) / 2f)) * CardsApart, 0, 0) };
            item.Area(new(CardSize + 20));
            item.Picture(s_card, default, s_card.Size.Y, order: 31);
            item.Add<NumberCard>(own => own.face = item.Numeral(1, default, 105, Colors.Ink, order: 32));
        }
        return tray.Add<NumberTray>();
    }

    /// <summary>Shows numbers to choose from; the right one belongs to this thing, and is carried there or tapped.</summary>
    public void Offer(int right, IEnumerable<int> wrong, Node thing)
    {
        var place = thing.Add<DropPlace>(place => place.Takes = piece => piece is NumberCard item && item.num == right);
        Node.IsSwitchedOn = true;
        // Zip stops at the shorter side, so there should be as many numbers as cards; with more,
        // the shuffle may leave the right one out.
        foreach (var (item, number) in Node.FindAll<NumberCard>().Zip(Game.Random.Shuffle([right, .. wrong])))
        {
            item.Show(number);
            item.Dropped += drop =>
            {
                // A card let go away from any place is no answer.
                if (drop.Place is not null)
                    Answer(item, drop.IsRight);
            };
            item.Tapped += _ =>
            {
                if (number == right)
                    item.Settle(place);
                Answer(item, number == right);
            };
        }
    }

    private void Answer(NumberCard item, bool isRight)
    {
        if (!isRight)
        {
            SpokenNumber.Say(item.num);
            item.face.Node.Pulse(1.2f);
        }
        Answered?.Invoke(item, isRight);
    }

    private static readonly Picture s_card = Things.Card("", Colors.Orange, CardSize, CardSize);

    /// <summary>
    /// The picture leaves 2 free around the outer box. The inner box is 12 narrower at each side
    /// and shifted by 4, so its rim is 8 on one long edge and 16 on the other.
    /// </summary>
    private static Picture Board(float width) => Picture.Draw($"tray of numbers {width}", width + 76, 204, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(width + 72, 200)), 50), Colors.Wood.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(width + 48, 176)), 40), Colors.Wood);
    });
}
