using Tovana.Common.Script.BaseFramework.Cameras;

namespace Tovana.Contents.Math.MN606;

/// <summary>Numbers to choose from, at the lower edge of what the camera shows.</summary>
internal static class NumberTray
{
    private const float CardSize = 150, CardsApart = 215;

    public static Node Add(Node stage, int cards)
    {
        var tray = new Node("tray", stage).Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, 120))).Node;
        var board = Board(cards * CardsApart);
        tray.Picture(board, default, board.Size.Y, order: 30);
        for (var i = 0; i < cards; i++)
        {
            var item = new Node("number", tray) { LocalPosition = new((i - ((cards - 1) / 2f)) * CardsApart, 0, 0) };
            item.Area(new(CardSize + 20));
            item.Picture(s_card, default, s_card.Size.Y, order: 31);
            item.Add<MN606_Item>(own => own.face = item.Numeral(1, default, 105, Colors.Ink, order: 32));
        }
        return tray;
    }

    private static readonly Picture s_card = Things.Card("", Colors.Orange, CardSize, CardSize);

    private static Picture Board(float width) => Picture.Draw($"tray of numbers {width}", width + 76, 204, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(width + 72, 200)), 50), Colors.Wood.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(width + 48, 176)), 40), Colors.Wood);
    });
}
