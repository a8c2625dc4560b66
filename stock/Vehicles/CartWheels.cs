/*
 * Draws three wheels of the same radius for a cart to change between. All lists them, and each
 * goes through Draw, which makes a part that is centred on its axle and has a margin of 4 around
 * it. The radius must be above 20, since fixed widths are taken from it.
 */
namespace Tovana.Stock;

/// <summary>What a strong cart can roll on, or tries to.</summary>
internal static class CartWheels
{
    private static readonly Color s_wood = Color.Rgb(0xB9783F), s_iron = Color.Rgb(0x5F6478);

    /// <summary>The first one is on it from the start.</summary>
    public static Attachment[] All(float radius) => [Round(radius), Square(radius), Orange(radius)];

    private static Attachment Round(float radius) => Draw("round", radius, p =>
    {
        p.Fill(Shape.Circle(radius), s_iron);
        p.Fill(Shape.Circle(radius - 7), s_wood);
        p.Fill(Shape.Circle(radius - 20), Color.Rgb(0x5E3B22));
        // A spoke reaches from 7 to radius - 7, the wood's outer edge. The 360f keeps the division
        // from dropping fractions of a degree.
        for (var spoke = 0; spoke < VehicleParts.Spokes; spoke++)
            p.At(Craft.Turned(0, 0, spoke * 360f / VehicleParts.Spokes), p => p.Fill(Craft.Box(0, radius / 2, 11, radius - 14, 4), s_wood.Lighter(0.2f)));
        Hub(p, radius);
    });

    private static Attachment Square(float radius) => Draw("square", radius, p =>
    {
        var side = radius * 2;
        // Its flat side is one radius from the axle, but a corner is 1.41 radii away, which makes
        // it bump.
        p.Fill(Craft.Box(0, 0, side, side, 10), s_iron);
        p.Fill(Craft.Box(0, 0, side - 14, side - 14, 6), s_wood);
        for (var board = -1; board <= 1; board++)
            p.Fill(Craft.Box(board * side * 0.27f, 0, 5, side - 20), s_wood.Darker(0.25f));
        Hub(p, radius);
    });

    /// <summary>A slice of an orange.</summary>
    private static Attachment Orange(float radius) => Draw("orange", radius, p =>
    {
        p.Fill(Shape.Circle(radius), Color.Rgb(0xF58A1F));
        p.Fill(Shape.Circle(radius - 7), Color.Rgb(0xFFE9C4));
        // Each piece spans 39 of its 45 degrees, such as 48 to 87, which leaves 6 degrees of pith
        // before the next at 93.
        for (var part = 0; part < 8; part++)
            p.Fill(Shape.Pie(default, radius - 13, (part * 45) + 3, 39), Color.Rgb(0xFFA940));
        p.Fill(Shape.Circle(7), Color.Rgb(0xFFE9C4));
    });

    private static void Hub(Painter p, float radius)
    {
        p.Fill(Shape.Circle(radius * 0.26f), s_iron);
        p.Fill(Shape.Circle(radius * 0.1f), Color.White.WithAlpha(0.6f));
    }

    private static Attachment Draw(string name, float radius, Action<Painter> wheel) => BodyParts.Part(name, (radius * 2) + 8, (radius * 2) + 8, new(0.5f, 0.5f), wheel);
}
