namespace Tovana.Stock;

public static partial class Things
{
    private const float ClockSize = 320;

    /// <summary>A clock that shows a time.</summary>
    public static Picture Clock(int hour, int minute = 0, Color? color = null)
    {
        var face = ClockFace(color);
        return Make(ClockSize, ClockSize, p =>
        {
            face.Draw(p);
            p.At(Craft.Turned(0, 0, -30 * (hour + (minute / 60f))), HourHand().Draw);
            p.At(Craft.Turned(0, 0, -6 * minute), MinuteHand().Draw);
        }, $"{hour}:{minute} {face}");
    }

    /// <summary>It stands on two feet, and has two bells to wake somebody at this time.</summary>
    public static Picture AlarmClock(int hour, int minute = 0, Color? color = null)
    {
        var clock = Clock(hour, minute, color ?? Colors.Red);
        return Make(ClockSize + 20, 420, p =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                p.At(Craft.Turned(side * 104, -168, side * 34), static p => p.Solid(Craft.Box(0, 0, 30, 76, 14), Colors.Steel.Darker(0.2f), 6));
                p.At(Craft.Turned(side * 92, 122, side * -36), static p =>
                {
                    p.Fill(Craft.Box(0, 0, 16, 50, 4), Colors.Steel.Darker(0.2f));
                    p.Solid(Shape.Draw(static o => o.Move(-66, 10).Curve(-60, 84, 60, 84, 66, 10).Close()), Gold, 9);
                });
            }
            p.Solid(Craft.Box(0, 160, 16, 64, 6), Colors.Steel.Darker(0.2f), 4);
            p.Solid(Craft.Box(0, 192, 56, 24, 12), Colors.Steel.Darker(0.1f), 6);
            p.At(0, -24, clock.Draw);
        }, clock.Name);
    }

    /// <summary>A clock without hands.</summary>
    public static Picture ClockFace(Color? color = null)
    {
        var rim = color ?? Colors.Orange;
        return Make(ClockSize, ClockSize, p =>
        {
            p.Solid(Shape.Circle(156), rim, 10);
            p.Fill(Shape.Circle(new(0, 2), 134), rim.Darker(0.2f));
            p.Fill(Shape.Circle(132), Color.White);
            for (var minute = 0; minute < 60; minute++)
            {
                var way = OnClock(minute);
                p.Fill(Shape.Circle(way * 124, minute % 5 == 0 ? 4 : 1.6f), minute % 5 == 0 ? rim : Colors.Ink.WithAlpha(0.35f));
            }
            for (var hour = 1; hour <= 12; hour++)
                p.Text($"{hour}", Rect.Around(OnClock(hour * 5) * 100, new(60)), Letters(34, Colors.Ink));
        }, $"{rim}");
    }

    /// <summary>The short hand. It points up and turns about the picture's middle.</summary>
    public static Picture HourHand(Color? color = null) => Pointer(56, 15, color ?? Colors.Red);

    /// <summary>The long hand. It points up and turns about the picture's middle.</summary>
    public static Picture MinuteHand(Color? color = null) => Pointer(82, 11, color ?? Colors.Blue);

    private static Picture Pointer(float length, float width, Color color) => Make((length + 10) * 2, (length + 10) * 2, p =>
    {
        p.Fill(Shape.Box(new(-width / 2, -14, width, length + 14), width / 2), color);
        p.Fill(Shape.Circle(13), color);
        p.Fill(Shape.Circle(5), Color.White);
    }, $"{color} {width}");

    private static Vector2 OnClock(float minute)
    {
        var (sin, cos) = MathF.SinCos(minute * MathF.Tau / 60);
        return new(sin, cos);
    }
}
