namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A net on a stick, for butterflies and fish.</summary>
    public static Picture Net(Color? color = null) => Make(300, 330, p => p.At(Craft.Turned(0, 0, -24), p =>
    {
        p.Solid(Craft.Box(0, -72, 16, 170, 8), Colors.Wood, 4);
        var bag = Shape.Draw(static o => o.Move(-70, 76).Curve(-66, 0, 8, -14).Curve(66, 0, 70, 76).Close());
        p.Fill(bag, Color.White.WithAlpha(0.55f));
        p.Within(bag, static p =>
        {
            for (var i = -6; i <= 6; i++)
            {
                p.Stroke(Shape.Draw(o => o.Move((i * 24) - 80, 90).Line((i * 24) + 40, -30)), Colors.Steel, 4);
                p.Stroke(Shape.Draw(o => o.Move((i * 24) + 80, 90).Line((i * 24) - 40, -30)), Colors.Steel, 4);
            }
        });
        p.Stroke(Shape.Ellipse(new(-72, 54, 144, 46)), color ?? Colors.Orange, 13);
    }), $"{color}");

    /// <summary>A shovel, its blade below.</summary>
    public static Picture Shovel() => Make(70, 190, static p =>
    {
        p.Fill(Craft.Box(0, 20, 12, 130, 5), Colors.Wood);
        p.Fill(Craft.Box(0, 84, 52, 16, 8), Colors.Red);
        p.Solid(Shape.Rounded(12, new(-28, -30), new(28, -30), new(24, -66), new(0, -94), new(-24, -66)), Colors.Steel, 6);
    }, "");

    /// <summary>A fan that one turns by its <paramref name="angle"/>.</summary>
    public static Picture Fan(Color? color = null, float angle = 0) => Make(250, 330, p =>
    {
        var paint = color ?? Colors.Blue;
        p.Solid(Craft.Box(0, -96, 22, 90, 8), paint.Darker(0.1f), 4);
        p.Solid(Craft.Box(0, -142, 140, 30, 15), paint.Darker(0.1f), 8);
        p.Fill(Shape.Circle(new(0, 44), 108), Color.White.WithAlpha(0.6f));
        for (var i = 0; i < 3; i++)
            p.At(Craft.Turned(0, 44, angle + (i * 120)), p => p.Fill(Shape.Soft(new(-8, 6), new(-44, 50), new(-18, 90), new(26, 80), new(14, 20)), paint.Lighter(0.2f)));
        p.Stroke(Shape.Circle(new(0, 44), 106), Colors.Steel, 10);
        p.Stroke(Shape.Circle(new(0, 44), 66), Colors.Steel.WithAlpha(0.6f), 4);
        p.Fill(Shape.Circle(new(0, 44), 22), paint);
        p.Fill(Shape.Circle(new(-6, 51), 6), Color.White.WithAlpha(0.5f));
    }, $"{color} {angle}");

    /// <summary>A bottle, filled from 0 to 1.</summary>
    public static Picture Bottle(float filled = 0.7f, Color? drink = null) => Make(130, 330, p =>
    {
        var glass = Shape.Draw(static o => o.Move(-20, 128).Line(-20, 74).Curve(-56, 40, -56, 4).Line(-56, -130).Curve(-56, -156, -32, -156).Line(32, -156).Curve(56, -156, 56, -130).Line(56, 4).Curve(56, 40, 20, 74).Line(20, 128).Close());
        p.Fill(glass, Color.Rgb(0xD9F1FA));
        p.Within(glass, p => p.Fill(Shape.Box(new(-60, -160, 120, 10 + (230 * filled))), drink ?? Colors.Orange.Lighter(0.15f)));
        p.Fill(Craft.Box(-36, -50, 12, 130, 6), Color.White.WithAlpha(0.5f));
        p.Solid(Craft.Box(0, 138, 54, 36, 10), Colors.Red, 6);
    }, $"{filled} {drink}");

    /// <summary>A chest of drawers; one of them, counted from the top, may be open.</summary>
    public static Picture Drawers(int count = 3, int open = 0, Color? color = null) => Make(340, (count * 110) + 72, p =>
    {
        var wood = color ?? Colors.Wood;
        var height = (count * 110) + 26;
        foreach (var x in new[] { -124, 124 })
            p.Fill(Craft.Box(x, (-height / 2) - 6, 26, 26, 6), wood.Darker(0.3f));
        p.Solid(Craft.Box(0, 4, 316, height, 20), wood, 12);
        for (var i = 1; i <= count; i++)
        {
            var y = (height / 2) + 4 - 13 - (i * 110) + 55;
            if (i == open)
                p.Fill(Craft.Box(0, y, 276, 90, 10), wood.Darker(0.5f));
            var front = i == open ? Craft.Box(0, y - 16, 292, 84, 14) : Craft.Box(0, y, 276, 90, 12);
            if (i == open)
                p.Lift(front);
            p.Solid(front, wood.Lighter(0.22f), 8);
            p.Fill(Shape.Circle(front.Bounds.Center, 12), Colors.Yellow);
        }
    }, $"{count} {open} {color}");

    /// <summary>A little aircraft with a propeller at each arm.</summary>
    public static Picture Drone(Color? color = null) => Make(340, 170, p =>
    {
        p.Fill(Craft.Box(0, 14, 264, 16, 8), Colors.Ink.Lighter(0.25f));
        foreach (var x in new[] { -130, 130 })
        {
            p.Fill(Craft.Box(x, 30, 16, 40, 6), Colors.Ink.Lighter(0.25f));
            p.Fill(Shape.Ellipse(new(x - 38, 48, 76, 14)), Colors.Steel);
            p.Stroke(Shape.Draw(o => o.Move(x * 0.42f, 0).Line(x * 0.56f, -62)), Colors.Ink.Lighter(0.25f), 9);
        }
        p.Solid(Shape.Ellipse(new(-74, -34, 148, 88)), color ?? Colors.Red, 12);
        p.Fill(Shape.Circle(new(0, 2), 24), Colors.Ink);
        p.Fill(Shape.Circle(new(-7, 9), 7), Color.White.WithAlpha(0.8f));
    }, $"{color}");

    /// <summary>What builders wear.</summary>
    public static Picture HardHat(Color? color = null) => Make(260, 150, p =>
    {
        var paint = color ?? Colors.Yellow;
        p.Solid(Shape.Draw(static o => o.Move(-98, -44).Curve(-104, 62, 0, 62).Curve(104, 62, 98, -44).Close()), paint, 8);
        p.Fill(Shape.Draw(static o => o.Move(-20, -40).Line(-16, 66).Line(16, 66).Line(20, -40).Close()), paint.Lighter(0.35f));
        p.Solid(Craft.Box(0, -52, 246, 26, 13), paint.Darker(0.08f), 6);
    }, $"{color}");

    /// <summary>Bars in the colours of the rainbow, the low notes to the left.</summary>
    public static Picture Xylophone(int bars = 8) => Make((bars * 52) + 30, 270, p =>
    {
        var width = bars * 52;
        foreach (var side in new[] { -1, 1 })
            p.Board(Colors.Wood, 6, new((-width / 2) - 4, (side * 76) - 8), new((-width / 2) - 4, (side * 76) + 8), new((width / 2) + 4, (side * 46) + 8), new((width / 2) + 4, (side * 46) - 8));
        for (var i = 0; i < bars; i++)
        {
            var x = (i - ((bars - 1) / 2f)) * 52;
            var length = 240 - (i * 100f / bars);
            p.Solid(Craft.Box(x, 0, 42, length, 12), Colors.Eight[i % 8], 7);
            foreach (var y in new[] { -1, 1 })
                p.Fill(Shape.Circle(new(x, y * ((length / 2) - 26)), 6), Color.White.WithAlpha(0.8f));
        }
    }, $"{bars}");

    public static Picture Tambourine(Color? color = null) => Make(260, 260, p =>
    {
        p.Fill(Shape.Circle(116), color ?? Colors.Red);
        p.Fill(Shape.Circle(90), Color.Rgb(0xFFF3DD));
        p.Fill(Shape.Circle(new(0, -6), 84), Color.Rgb(0xFBE7C6));
        for (var i = 0; i < 8; i++)
            p.At(Craft.Turned(0, 0, i * 45), static p =>
            {
                p.Fill(Craft.Box(0, 104, 40, 14, 7), Colors.Ink.WithAlpha(0.4f));
                p.Fill(Shape.Circle(new(0, 104), 13), Colors.Yellow);
                p.Fill(Shape.Circle(new(0, 104), 5), Colors.Orange);
            });
    }, $"{color}");

    public static Picture Towel(Color? color = null, ShapePattern pattern = ShapePattern.Plain) => Make(200, 250, p =>
    {
        var cloth = color ?? Colors.Blue.Lighter(0.25f);
        p.Solid(Craft.Box(0, 0, 176, 230, 16), cloth, 10);
        if (pattern != ShapePattern.Plain)
            p.Fill(Craft.Box(0, 5, 176, 220, 16), cloth, pattern);
        foreach (var y in new[] { -78, -54 })
            p.Fill(Craft.Box(0, y, 176, 12), Color.White.WithAlpha(0.85f));
        p.Fill(Craft.Box(44, 24, 4, 170, 2), cloth.Darker(0.14f));
    }, $"{color} {pattern}");
}
