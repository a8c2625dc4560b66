namespace Tovana.Contents.Math.MM601;

/// <summary>A hand or a number of a living clock. Its node is where it hangs: a hand turns about it. What was sneezed off has to be pulled up.</summary>
public sealed class SneezedPart : BoxedPart
{
    /// <summary>From the middle of the dial to the numbers.</summary>
    public const float Numbers = 218, NumberSize = 96;

    private const float HourLength = 120, MinuteLength = 176;
    private const int Order = 20;

    protected override Vector3 MostStretch => new(0, 1, 0);

    protected override float PullOut => 50;

    protected override float Foot => IsHand(Node.Name) ? 0 : NumberSize / 2;

    public static bool IsHand(string name) => name.EndsWith("hand", StringComparison.Ordinal);

    public static Vector2 PlaceOf(string name) => IsHand(name) ? Vector2.Zero : Toward(int.Parse(name, System.Globalization.CultureInfo.InvariantCulture)) * Numbers;

    /// <summary>At twenty past seven the hands are below the eyes.</summary>
    public static float TurnOf(string name) => name switch { "hour hand" => 140, "minute hand" => -120, _ => 0 };

    public static Node Add(Node parent, string name)
    {
        var part = new Node(name, parent) { LocalPosition = new(PlaceOf(name), 0), LocalAngles = new(0, 0, TurnOf(name)) };
        Draw(part, name);
        if (IsHand(name))
            part.Area(new(100, LengthOf(name) + 30), new(0, LengthOf(name) / 2));
        else
            part.Area(new(NumberSize + 14));
        return part;
    }

    protected override void Draw(Node icon) => Draw(icon, Node.Name);

    private static float LengthOf(string hand) => hand == "hour hand" ? HourLength : MinuteLength;

    private static void Draw(Node part, string name)
    {
        if (IsHand(name))
            part.Picture(name == "hour hand" ? Hand(HourLength, 34, Colors.Red) : Hand(MinuteLength, 24, Colors.Blue), new(0, LengthOf(name) / 2), order: Order + 2);
        else
            part.Picture(Things.Numeral(name, Colors.Eight[(name.Length + name[^1]) % Colors.Eight.Count]), default, NumberSize, Order);
    }

    private static Vector2 Toward(int hour)
    {
        var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
        return new(sin, cos);
    }

    private static Picture Hand(float length, float width, Color color) => Picture.Draw($"hand {length}", 80, length + 50, p =>
    {
        p.Solid(Shape.Rounded(10, new(-width / 2, -length / 2), new(-width / 2, (length / 2) - 40), new(-width, (length / 2) - 40), new(0, length / 2), new(width, (length / 2) - 40), new(width / 2, (length / 2) - 40), new(width / 2, -length / 2)), color, 6);
        p.Fill(Shape.Circle(new(0, -length / 2), 20), color.Darker(0.2f));
        p.Fill(Shape.Circle(new(0, -length / 2), 8), Color.White);
    });
}
