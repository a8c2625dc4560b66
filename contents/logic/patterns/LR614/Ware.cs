namespace Tovana.Contents.Logic.LR614;

/// <summary>Something on the card of a machine, in any colour and with any pattern.</summary>
internal sealed record Ware(string Name, Shape Cloth, Action<Painter>? Rest = null)
{
    private static readonly Color s_string = Color.Rgb(0x8A7B9E), s_steel = Color.Rgb(0x9AA5B8);

    public static Ware Ball { get; } = new("ball", Shape.Circle(82));

    public static Ware Balloon { get; } = new("balloon", Shape.Ellipse(Rect.Around(new(0, 22), new(132, 156))).Add(Shape.Polygon(new(-14, -68), new(14, -68), new(0, -50))),
        static p => p.Stroke(Shape.Draw(static o => o.Move(0, -62).Curve(-16, -78, 14, -84, 0, -104)), s_string, 6));

    public static Ware Egg { get; } = new("egg", Shape.Draw(static o => o.Move(0, 92).Curve(52, 92, 74, 20, 74, -14).Curve(74, -62, 40, -88, 0, -88).Curve(-40, -88, -74, -62, -74, -14).Curve(-74, 20, -52, 92, 0, 92).Close()));

    public static Ware Kite { get; } = new("kite", Shape.Rounded(6, new(0, 98), new(72, 24), new(0, -70), new(-72, 24)),
        static p => p.Stroke(Shape.Draw(static o => o.Move(0, -66).Curve(30, -80, -30, -92, 6, -108)), s_string, 6));

    public static Ware Shirt { get; } = new("shirt", Shape.Rounded(10,
        new(-34, 84), new(0, 66), new(34, 84), new(104, 44), new(80, -4), new(54, 10), new(54, -84), new(-54, -84), new(-54, 10), new(-80, -4), new(-104, 44)));

    public static Ware Cup { get; } = new("cup", Shape.Rounded(16, new(-66, 70), new(52, 70), new(42, -72), new(-56, -72)), static p => p.Stroke(Shape.Ellipse(Rect.Around(new(58, 4), new(62, 74))), s_steel, 15));

    public static Ware Umbrella { get; } = new("umbrella", Shape.Pie(new(0, -8), 98, 0, 180), static p =>
        p.Stroke(Shape.Draw(static o => o.Move(0, 98).Line(0, -78).Curve(0, -104, 34, -104, 34, -80)), s_steel, 9));

    public static Ware Flag { get; } = new("flag", Shape.Rounded(6, new(-66, 88), new(92, 68), new(92, -20), new(-66, 0)), static p => p.Fill(Craft.Box(-74, -4, 14, 204, 7), s_steel));

    public void Draw(Painter p, Color color, ShapePattern pattern)
    {
        Rest?.Invoke(p);
        p.Fill(Cloth, color, pattern, 0.85f);
        p.Stroke(Cloth, color.Darker(0.25f), 5);
    }
}
