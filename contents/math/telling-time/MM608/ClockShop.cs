namespace Tovana.Contents.Math.MM608;

/// <summary>Clocks of all kinds, as they stand on a counter.</summary>
internal static class ClockShop
{
    private const float Height = 240;

    /// <summary>All of them show the same time.</summary>
    private const int Hour = 8;

    private static readonly Color s_wood = Color.Rgb(0xA8683C);

    public static SkeletonData Figure(ClockKind kind) => kind == ClockKind.Cuckoo
        ? Rigs.Opener(Cuckoo(isOpen: false), Cuckoo(isOpen: true), 330)
        : Rigs.Prop(Of(kind), kind == ClockKind.Digital ? 150 : Height);

    public static Picture Of(ClockKind kind) => kind switch
    {
        ClockKind.Cuckoo => Cuckoo(isOpen: false),
        ClockKind.Alarm => Things.AlarmClock(Hour),
        ClockKind.Watch => Pictures.Get("watch"),
        ClockKind.Stopwatch => Pictures.Get("stopwatch"),
        ClockKind.Digital => s_digital,
        ClockKind.Wall => Things.Clock(Hour, color: Colors.Purple),
        _ => Pictures.Get("hourglass not done"),
    };

    private static readonly Picture s_digital = Picture.Draw("digital clock", 340, 190, static p =>
    {
        foreach (var x in new[] { -100, 100 })
            p.Fill(Craft.Box(x, -80, 60, 24, 8), Colors.Ink);
        p.Solid(Craft.Box(0, 6, 330, 160, 40), Colors.Green, 10);
        p.Fill(Craft.Box(0, 10, 280, 108, 22), Color.Rgb(0x26314A));
        p.Text($"{Hour}:00", Rect.Around(new(0, 10), new(270, 110)), new() { Font = Fonts.Letters, Size = 104, Color = Color.Rgb(0xFFE27A) });
    });

    /// <summary>A little house; above its dial a bird lives behind a door.</summary>
    private static Picture Cuckoo(bool isOpen) => Picture.Draw($"cuckoo clock {isOpen}", 300, 380, p =>
    {
        foreach (var (x, y) in new[] { (-46, -150), (46, -166) })
        {
            p.Stroke(Shape.Draw(o => o.Move(x, -90).Line(x, y)), Colors.Yellow.Darker(0.25f), 5);
            p.Solid(Shape.Ellipse(Rect.Around(new(x, y), new(26, 44))), s_wood.Darker(0.35f), 5);
        }
        p.Solid(Craft.Box(0, 0, 210, 220, 12), s_wood, 10);
        p.Solid(Shape.Rounded(12, new(-146, 78), new(0, 186), new(146, 78), new(126, 56), new(0, 146), new(-126, 56)), s_wood.Darker(0.3f), 8);
        foreach (var side in new[] { -1, 1 })
            p.At(Craft.Turned(side * 92, -96, side * 30), static p => p.Fill(Shape.Ellipse(new(-20, -34, 40, 68)), Colors.Green));
        p.Fill(Shape.Circle(new(0, -28), 74), Color.Rgb(0xFFF6E0));
        for (var hour = 0; hour < 12; hour++)
        {
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            p.Fill(Shape.Circle(new(sin * 60, -28 + (cos * 60)), hour % 3 == 0 ? 7 : 4), s_wood.Darker(0.3f));
        }
        p.Stroke(Shape.Draw(static o => o.Move(0, -28).Line(0, 18)), Colors.Ink, 8);
        p.Stroke(Shape.Draw(static o => o.Move(0, -28).Line(-28, -44)), Colors.Ink, 10);
        p.Fill(Craft.Box(0, 86, 62, 66, 14), isOpen ? Colors.Ink : s_wood.Sunny(0.35f));
        if (isOpen)
            p.Draw(Pictures.Get("front facing baby chick"), Rect.Around(new(0, 80), new(116)));
        else
            p.Fill(Shape.Circle(new(18, 84), 5), s_wood.Darker(0.3f));
    });
}
