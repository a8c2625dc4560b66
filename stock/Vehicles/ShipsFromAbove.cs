namespace Tovana.Stock;

/// <summary>Ships as one sees them on a map. Their noses point to the right, so that they can be turned to where they go.</summary>
public static class ShipsFromAbove
{
    private const float Size = 300;

    private static readonly Color s_steel = Color.Rgb(0xD9483B), s_deck = Color.Rgb(0xF3E6CF), s_planks = Color.Rgb(0xE2B47C);

    /// <summary>A rowing boat.</summary>
    public static Picture Boat { get; } = Draw("boat", Size, static p =>
    {
        var hull = Hull(145, 62);
        p.Lift(hull, 10);
        p.Fill(hull, Color.Rgb(0x3F8FD0));
        p.Fill(Hull(118, 44), s_planks);
        foreach (var x in new[] { -45, 35 })
            p.Fill(Craft.Box(x, 0, 26, 82, 5), Color.Rgb(0xA8703F));
    });

    /// <summary>A strong ship with a broad bow, a bridge and a funnel.</summary>
    public static Picture Icebreaker { get; } = Draw("icebreaker", 190, static p =>
    {
        var hull = Deck(146, 74);
        p.Lift(hull, 10);
        p.Fill(hull, s_steel);
        p.Fill(Deck(124, 56), s_deck);
        p.Solid(Craft.Box(10, 0, 62, 92, 12), Color.White, 8);
        p.Fill(Craft.Box(34, 0, 12, 78, 5), Color.Rgb(0x6CB8DE));
        p.Solid(Shape.Circle(new(-62, 0), 26), s_steel, 6);
        p.Fill(Shape.Circle(new(-62, 0), 14), Colors.Ink);
        p.Fill(Shape.Circle(new(88, 0), 10), Colors.Yellow);
    });

    private static Picture Draw(string name, float height, Action<Painter> draw) => Picture.Draw($"{name} from above", Size, height, draw);

    private static Shape Hull(float length, float half) => Shape.Draw(o => o.Move(-length, 0).Curve(-length * 0.6f, half * 1.3f, length * 0.5f, half * 1.2f, length, 0).Curve(length * 0.5f, -half * 1.2f, -length * 0.6f, -half * 1.3f, -length, 0).Close());

    private static Shape Deck(float length, float half) => Shape.Draw(o => o.Move(-length, half * 0.7f).Line(-length * 0.8f, half).Line(length * 0.3f, half).Curve(length * 0.85f, half * 0.8f, length, 0).Curve(length * 0.85f, -half * 0.8f, length * 0.3f, -half).Line(-length * 0.8f, -half).Line(-length, -half * 0.7f).Close());
}
