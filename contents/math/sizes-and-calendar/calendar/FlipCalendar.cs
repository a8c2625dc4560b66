namespace Tovana.Contents.Math.Calendar;

/// <summary>A calendar on the wall with one large picture for each month.</summary>
public sealed class FlipCalendar : Component
{
    private const float Room = 50;

    private PagePad _pad = null!;

    /// <summary>It shows its cover at first, unless a month lies open.</summary>
    public static FlipCalendar Add(Node stage, Vector2 at, Month? month = null)
    {
        var node = new Node("calendar", stage) { LocalPosition = new(at, 0) };
        node.Picture(s_back, default, order: 20);
        node.Picture(s_rings, new(0, MonthCard.Height / 2), order: 70);
        return node.Add<FlipCalendar>(calendar => calendar._pad = PagePad.Add(node, default, month is null ? MonthCard.Cover : MonthCard.Make(month), order: 60));
    }

    /// <summary>Turns a page; below it comes this month, or only its number when its picture is asked for.</summary>
    public Task Turn(Month month, float seconds, CancellationToken token, bool isKnown = true) => _pad.Turn(MonthCard.Make(month, isKnown), seconds, token);

    /// <summary>The page that lies open shows the picture of its month from now on.</summary>
    public void Reveal(Month month) => _pad.Show(MonthCard.Make(month));

    /// <summary>Puts something on the page that lies open.</summary>
    public Node Mark(Picture picture, Vector2 at, float height) => _pad.Sheet.Picture(picture, at - new Vector2(0, (MonthCard.Height / 2) + MonthCard.Margin), height, order: 69).Node;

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
