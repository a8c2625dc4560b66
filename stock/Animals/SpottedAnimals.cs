namespace Tovana.Stock;

/// <summary>Animals whose only marks are spots that a child can count.</summary>
internal static class SpottedAnimals
{
    private const int Most = 9;

    /// <summary>Where spots lie on a body as high as 2, seen from the hip; legs and head leave them free.</summary>
    private static readonly Vector2[] s_onCoat = [new(-0.62f, 0.6f), new(-0.12f, 0.62f), new(0.38f, 0.62f), new(-0.38f, 0.2f), new(0.12f, 0.22f), new(0.62f, 0.22f), new(0.69f, -0.2f), new(0.27f, -0.2f), new(1.11f, -0.2f)];

    private static readonly Vector2[] s_onTurtle = [new(-80, 14), new(-46, 14), new(-12, 14), new(22, 14), new(-64, 41), new(-29, 41), new(6, 41), new(40, 40), new(-12, 62)];

    private static readonly Vector2[] s_onLadybug = [new(-60, -8), new(-39, -8), new(-18, -8), new(3, -8), new(-52, 13), new(-31, 13), new(-10, 13), new(-42, 33), new(-21, 34)];

    private static readonly FigureShelf<Func<int, Animal>> s_shelf = new("spotted animal", new Dictionary<string, Func<Func<int, Animal>>>
    {
        ["dog"] = static () => static spots => Plain("dog", spots, Color.Rgb(0x8A5A3C)),
        ["cat"] = static () => static spots => Plain("cat", spots, Color.Rgb(0xB3592E)),
        ["cow"] = static () => static spots => Plain("cow", spots, Color.Rgb(0x55505E)),
        ["turtle"] = static () => SeaAnimals.Turtle,
        ["ladybug"] = static () => static spots => Insects.Beetle(Color.Rgb(0xF0453F), hasDots: false, spots: spots),
    }, Make);

    public static SkeletonData Get(string name) => s_shelf.Get(name);

    public static void DrawOnCoat(Painter p, int count, float radius, Color color) => Draw(p, count, s_onCoat, radius, 0.165f, color);

    public static void DrawOnTurtle(Painter p, int count) => Draw(p, count, s_onTurtle, 1, 12, Color.Rgb(0xFFE27A));

    public static void DrawOnLadybug(Painter p, int count) => Draw(p, count, s_onLadybug, 1, 8.5f, Insects.Dark);

    private static void Draw(Painter p, int count, Vector2[] places, float scale, float size, Color color)
    {
        for (var i = 0; i < count; i++)
            p.Fill(Shape.Circle(places[i] * scale, size * scale), color);
    }

    /// <summary>Without spots at first; a skin for each number wears them.</summary>
    private static SkeletonData Make(Func<int, Animal> animal, string name)
    {
        var figure = animal(0).Make($"spotted {name}");
        for (var spots = 1; spots <= Most; spots++)
        {
            var skin = new Skin($"pattern0{spots}");
            var worn = animal(spots).Make(name);
            foreach (var slot in worn.Slots)
                foreach (var part in worn.DefaultSkin.In(slot.Name))
                    skin.Set(slot.Name, part);
            figure.Skins.Add(skin);
        }
        return figure;
    }

    private static Beast Plain(string name, int spots, Color color) => (Beast)Beasts.All[name]() with { Marks = Marks.None, MarkColor = color, CountedSpots = spots, Length = 262, Height = 156, Legs = 46 };
}
