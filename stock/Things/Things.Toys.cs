namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A hurdle to jump over.</summary>
    public static Picture Hurdle(Color? color = null) => Make(270, 200, p =>
    {
        foreach (var x in new[] { -100, 100 })
        {
            p.Fill(Craft.Box(x, -14, 14, 150, 7), Colors.Steel);
            p.Solid(Craft.Box(x, -86, 60, 16, 8), Colors.Steel.Darker(0.15f), 5);
        }
        var bar = Craft.Box(0, 62, 250, 44, 12);
        p.Fill(bar, Color.Rgb(0xFDFBF6));
        p.Within(bar, p =>
        {
            for (var i = -3; i <= 3; i += 2)
                p.Fill(Craft.Box(i * 36, 62, 36, 44), color ?? Colors.Red);
        });
        p.Fill(bar.Cut(bar.Move(0, 7)), Colors.Ink.WithAlpha(0.16f));
    }, $"{color}");

    /// <summary>A little car for the moon, with an eye on a neck.</summary>
    public static Picture Rover(Color? color = null) => Make(360, 290, p =>
    {
        var paint = color ?? Colors.Orange;
        p.Fill(Craft.Box(86, 50, 14, 120, 7), Colors.Steel);
        p.Solid(Craft.Box(92, 112, 84, 52, 18), Color.Rgb(0xFDFBF6), 8);
        p.Fill(Shape.Circle(new(108, 114), 16), Colors.Ink);
        p.Fill(Shape.Circle(new(113, 119), 5), Color.White);
        p.Stroke(Shape.Draw(static o => o.Move(-96, 30).Line(-116, 96)), Colors.Steel, 8);
        p.Fill(Shape.Circle(new(-118, 102), 12), Colors.Red);
        p.Solid(Craft.Box(-40, 44, 170, 20, 6), Colors.Blue, 6);
        p.Solid(Craft.Box(0, -10, 290, 76, 26), paint, 12);
        p.Fill(Craft.Box(0, 6, 210, 12, 6), paint.Lighter(0.35f));
        foreach (var x in new[] { -110, 0, 110 })
            Wheel(p, new(x, -84), 44, paint);
    }, $"{color}");

    public static Picture Hanger(Color? color = null) => Make(300, 180, p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, 14).Line(0, 30).Curve(28, 40, 24, 60).Curve(16, 82, -10, 74).Curve(-20, 70, -20, 58)), Colors.Steel.Darker(0.1f), 10);
        var wood = Shape.Rounded(16, new(-140, -68), new(0, 22), new(140, -68), new(140, -44), new(0, 50), new(-140, -44));
        p.Fill(wood, color ?? Colors.Wood);
        p.Stroke(Shape.Draw(static o => o.Move(-130, -60).Line(130, -60)), color ?? Colors.Wood, 14);
    }, $"{color}");

    /// <summary>A pig that saves coins.</summary>
    public static Picture PiggyBank(Color? color = null) => Make(330, 270, p =>
    {
        var skin = color ?? Colors.Pink;
        p.Stroke(Shape.Draw(static o => o.Move(-132, 12).Curve(-160, 20, -150, 40).Curve(-138, 50, -134, 34)), skin.Darker(0.1f), 9);
        foreach (var x in new[] { -74, -34, 46, 84 })
            p.Fill(Craft.Box(x, -96, 32, 56, 12), skin.Darker(x is -34 or 46 ? 0.2f : 0.1f));
        p.Solid(Shape.Ellipse(new(-138, -88, 276, 190)), skin, 14);
        p.Fill(Shape.Rounded(12, new(44, 74), new(50, 128), new(98, 74)), skin.Darker(0.12f));
        p.Solid(Craft.Box(134, -2, 46, 68, 20), skin.Lighter(0.25f), 7);
        foreach (var y in new[] { -12, 12 })
            p.Fill(Shape.Circle(new(138, y), 6), skin.Darker(0.4f));
        p.Fill(Shape.Circle(new(84, 34), 10), Colors.Ink);
        p.Fill(Shape.Circle(new(87, 38), 3), Color.White);
        p.Fill(Craft.Box(-14, 88, 76, 12, 6), skin.Darker(0.45f));
        p.Glint(new(-88, 42, 60, 18), 0.4f);
    }, $"{color}");

    /// <summary>A machine full of capsules, with a knob to turn and a hatch where they come out.</summary>
    public static Picture CapsuleMachine(Color? color = null) => Make(300, 430, p =>
    {
        var paint = color ?? Colors.Red;
        p.Solid(Shape.Rounded(20, new(-128, -206), new(-108, -10), new(108, -10), new(128, -206)), paint, 12);
        var glass = Shape.Box(new(-122, -16, 244, 196), 70);
        p.Fill(glass, Color.Rgb(0xDDF2FB));
        p.Within(glass, static p =>
        {
            for (var i = 0; i < 13; i++)
            {
                var at = new Vector2((i % 5 * 50) - 100 + (i / 5 % 2 * 25), 12 + (i / 5 * 40));
                p.Fill(Shape.Circle(at, 25), Color.White);
                p.Fill(Shape.Circle(at, 25).Common(Shape.Box(new(at.X - 30, at.Y - 30, 60, 30))), Colors.Eight[i * 3 % 7]);
            }
        });
        p.Fill(Craft.Box(-84, 90, 16, 84, 8), Color.White.WithAlpha(0.6f));
        p.Solid(Craft.Box(0, 180, 200, 44, 22), paint, 8);
        p.Solid(Craft.Box(0, -14, 256, 26, 13), paint.Lighter(0.2f), 6);
        p.Draw(CapsuleKnob(), Rect.Around(CapsuleKnobAt, CapsuleKnob().Size));
        p.Fill(Craft.Box(0, -154, 110, 60, 18), paint.Darker(0.45f));
    }, $"{color}");

    /// <summary>The knob of a capsule machine, to be laid over the painted one where it shall turn.</summary>
    public static Picture CapsuleKnob() => Make(72, 72, static p =>
    {
        p.Fill(Shape.Circle(35), Color.Rgb(0xFDFBF6));
        p.Fill(Craft.Box(0, 0, 56, 18, 9), Colors.Steel.Darker(0.2f));
    }, "");

    /// <summary>Where the knob of a capsule machine is, seen from the middle of its picture.</summary>
    public static Vector2 CapsuleKnobAt { get; } = new(0, -72);

    /// <summary>A cage: what one puts between its back and its front is in it.</summary>
    public static Picture Cage(Color? color = null, Depth depth = Depth.Whole) => Make(280, 360, p =>
    {
        var metal = color ?? Colors.Yellow;
        if (depth != Depth.Front)
        {
            p.Stroke(Shape.Circle(new(0, 158), 14), metal.Darker(0.1f), 8);
            p.Fill(Shape.Draw(static o => o.Move(-116, -130).Line(-116, 40).Curve(-116, 140, 0, 140).Curve(116, 140, 116, 40).Line(116, -130).Close()), Color.White.WithAlpha(0.35f));
            p.Fill(Craft.Box(0, -40, 150, 10, 5), Colors.Wood);
        }
        if (depth == Depth.Back)
            return;
        foreach (var x in new[] { -116, -70, -24, 24, 70, 116 })
            p.Stroke(Shape.Draw(o => o.Move(x, -130).Line(x, 40).Curve(x, 118, 0, 142)), metal, 8);
        p.Fill(Craft.Box(0, 34, 240, 10, 5), metal.Darker(0.1f));
        p.Solid(Craft.Box(0, -148, 262, 44, 18), metal, 9);
    }, $"{color} {depth}");
}
