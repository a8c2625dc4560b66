namespace Tovana.Contents.Math.MM528.Scripts;

/// <summary>A calendar with all dates, and an arrow to either side for the child to leaf through it.</summary>
public sealed class MM528_Calendar : Component
{
    private const float TurnSeconds = 0.3f, ButtonSize = 116, ButtonAt = 245;

    private PagePad _pad = null!;

    /// <summary>The arrows to the next and to the previous month.</summary>
    public Node afterBtn { get; private set; } = null!;
    public Node beforeBtn { get; private set; } = null!;

    /// <summary>The open month: 0 for January.</summary>
    public int monthIndex { get; private set; }

    /// <param name="month">The month that lies open.</param>
    public static MM528_Calendar Add(Node stage, Vector2 at, int month)
    {
        var node = new Node("calendar", stage) { LocalPosition = new(at, 0) };
        return node.Add<MM528_Calendar>(calendar =>
        {
            calendar.monthIndex = month;
            calendar._pad = PagePad.Add(node, default, MonthPage.Full(Month.All[month]), order: 38);
            (calendar.beforeBtn, calendar.afterBtn) = (Button(node, -1), Button(node, 1));
        });
    }

    /// <summary>Goes on by one month, or back by one.</summary>
    public Task Turn(int step, CancellationToken token)
    {
        monthIndex += step;
        BtnActiveSet(true);
        return _pad.Turn(MonthPage.Full(Month.All[monthIndex]), TurnSeconds, token);
    }

    /// <summary>Shows the arrows, as far as there are months; or none of them.</summary>
    public void BtnActiveSet(bool isOn) =>
        (afterBtn.IsSwitchedOn, beforeBtn.IsSwitchedOn) = (isOn && monthIndex < Month.All.Count - 1, isOn && monthIndex > 0);

    /// <summary>The picture of the open month swells above its days.</summary>
    public Node ShowTitle()
    {
        var title = Node.Picture(MonthPage.Badge(Month.All[monthIndex]), MonthPage.Title, order: 62).Node;
        title.Pulse(1.35f, 1, times: 2);
        return title;
    }

    private static Node Button(Node calendar, int side)
    {
        var button = calendar.Picture(s_arrow, MonthPage.Title + new Vector2(side * ButtonAt, 0), ButtonSize, order: 60).Node;
        button.Area(new(ButtonSize));
        button.LocalScale = new(side, 1, 1);
        button.IsSwitchedOn = false;
        return button;
    }

    private static readonly Picture s_arrow = Picture.Draw("arrow to the next month", ButtonSize, ButtonSize, static p =>
    {
        p.Solid(Shape.Circle(56), Color.Rgb(0xFFFDF8), 8);
        p.Solid(Shape.Rounded(10, new(-20, 34), new(34, 2), new(-20, -30)), Colors.Orange, 6);
    });
}
