namespace Tovana.Contents.Math.MS416;

/// <summary>A flat piece of wood with a dot, by which one sees how far it is turned.</summary>
internal sealed record TurnShape(Color Color, Shape Outline, Vector2 Dot)
{
    public const float Size = 280;

    public static TurnShape Leaning { get; } = new(Colors.Orange, Shape.Rounded(10, new(-125, -75), new(55, -75), new(125, 75), new(-55, 75)), new(60, 44));

    public static TurnShape LetterS { get; } = new(Colors.Green, Shape.Rounded(14,
        new(-80, 125), new(80, 125), new(80, 75), new(-28, 75), new(-28, 25), new(80, 25), new(80, -125), new(-80, -125), new(-80, -75), new(28, -75), new(28, -25), new(-80, -25)), new(48, 100));

    public static TurnShape Heart { get; } = new(Colors.Red, Shape.Draw(static o => o
        .Move(0, -125).Curve(-70, -66, -125, -10, -125, 45).Curve(-125, 130, -24, 138, 0, 66).Curve(24, 138, 125, 130, 125, 45).Curve(125, -10, 70, -66, 0, -125).Close()), new(62, 66));

    public static TurnShape Hexagon { get; } = new(Colors.Blue, Shape.Regular(6, 125), new(0, 80));

    public Picture ToPicture() => Draw("wooden shape", p =>
    {
        p.Fill(Outline, Color);
        p.Stroke(Outline, Color.Darker(0.25f), 7);
        p.Fill(Shape.Circle(Dot, 17), Color.White);
        p.Stroke(Shape.Circle(Dot, 17), Color.Darker(0.25f), 4);
    });

    /// <summary>How it stood before it was turned.</summary>
    public Picture ToTrace() => Draw("trace of a shape", p =>
    {
        p.Fill(Outline, Color.Rgb(0x3B2F63, 0.16f));
        p.Stroke(Outline, Color.White, 12);
    });

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Size, Size, draw);
}
