namespace Tovana.Contents.Math.Calendar;

/// <summary>A calendar whose sheets are turned over its upper edge, a month each.</summary>
public sealed class FlipCalendar : Component
{
    private const float Room = 50;
    private const int TopOrder = 60;

    private int _order = TopOrder;
    private Node _sheet = null!;

    /// <summary>It shows its cover at first, unless a month lies open.</summary>
    public static FlipCalendar Add(Node stage, Vector2 at, Month? month = null)
    {
        var node = new Node("calendar", stage) { LocalPosition = new(at, 0) };
        node.Picture(s_back, default, s_back.Size.Y, order: 20);
        node.Picture(s_rings, new(0, MonthCard.Height / 2), s_rings.Size.Y, order: 70);
        return node.Add<FlipCalendar>(calendar => calendar._sheet = Lay(node, month is null ? MonthCard.Cover : MonthCard.Make(month), TopOrder));
    }

    /// <summary>Turns the sheet that lies open; below it comes this month.</summary>
    public async Task Turn(Month month, float seconds, CancellationToken token)
    {
        var turned = _sheet;
        _sheet = Lay(Node, MonthCard.Make(month), --_order);
        await turned.ScaleTo(new Vector3(1, 0, 1), seconds).Ease(Ease.InQuad).Finished(token).OrThrow();
        turned.Destroy();
    }

    /// <summary>Puts something on the sheet that lies open.</summary>
    public Node Mark(Picture picture, Vector2 at, float height) => _sheet.Picture(picture, at - new Vector2(0, MonthCard.Height / 2), height, order: 69).Node;

    /// <summary>Each sheet lies below the one before, and hangs from its upper edge.</summary>
    private static Node Lay(Node calendar, Picture picture, int order)
    {
        var edge = new Node("sheet", calendar) { LocalPosition = new(0, MonthCard.Height / 2, 0) };
        edge.Picture(picture, new(0, -MonthCard.Height / 2), picture.Size.Y, order);
        return edge;
    }

    private static readonly Picture s_back = Picture.Draw("back of a calendar", MonthCard.Width + Room, MonthCard.Height + Room + 20, static p =>
    {
        var back = Craft.Box(0, 0, MonthCard.Width + 34, MonthCard.Height + 40, 50);
        p.Lift(back, 10);
        p.Solid(back, Colors.Wood, 14);
    });

    private static readonly Picture s_rings = Picture.Draw("rings of a calendar", MonthCard.Width, 80, static p =>
    {
        foreach (var x in new[] { -190, -130, 130, 190 })
            p.Fill(Craft.Box(x, 0, 18, 72, 9), Colors.Steel.Darker(0.15f));
    });
}
