namespace Tovana.Contents.Math.MM601;

/// <summary>A hand or a number of a living clock. Its node is where it hangs: a hand turns about it.</summary>
internal static class SneezedPart
{
    /// <summary>From the middle of the dial to the numbers.</summary>
    public const float Numbers = 218, NumberSize = 96;

    private const float HourLength = 120, MinuteLength = 176;

    public static bool IsHand(string name) => name.EndsWith("hand", StringComparison.Ordinal);

    public static Vector2 PlaceOf(string name) => IsHand(name) ? Vector2.Zero : Toward(int.Parse(name, System.Globalization.CultureInfo.InvariantCulture)) * Numbers;

    /// <summary>At twenty past seven the hands are below the eyes.</summary>
    public static float TurnOf(string name) => name switch { "hour hand" => 140, "minute hand" => -120, _ => 0 };

    public static Node Add(Node parent, string name, Vector2 at, int order)
    {
        var part = new Node(name, parent) { LocalPosition = new(at, 0) };
        if (!IsHand(name))
        {
            part.Picture(Things.Numeral(name, Colors.Eight[(name.Length + name[^1]) % Colors.Eight.Count]), default, NumberSize, order);
            part.Area(new(NumberSize + 14));
            return part;
        }
        var (look, length) = name == "hour hand" ? (Hand(HourLength, 34, Colors.Red), HourLength) : (Hand(MinuteLength, 24, Colors.Blue), MinuteLength);
        part.Picture(look, new(0, length / 2), order: order + 2);
        part.Area(new(100, length + 30), new(0, length / 2));
        return part;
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
