namespace Tovana.Contents.Exp.E1461;

/// <summary>What there is to find on Mars.</summary>
internal static class Finds
{
    private const float Width = 560, Height = 400;

    private static readonly Color s_red = Color.Rgb(0xC9633F), s_deep = Color.Rgb(0x8A5A44), s_grey = Color.Rgb(0x8F94A6), s_ice = Color.Rgb(0xDDF3FF);

    public static Find Sand { get; } = new(Heap("soft sand", Color.Rgb(0xDB7D55)), 84, Photo("brown sand", static p =>
    {
        p.Fill(Craft.Box(0, 0, Width, Height), s_red);
        p.Fill(Hole, s_deep);
        p.Within(Hole, static p =>
        {
            p.Fill(Hole.Cut(Hole.Move(0, -26)), s_deep.Darker(0.3f));
            for (var i = 0; i < 46; i++)
                p.Fill(Shape.Circle(new((i * 97 % 400) - 200, (i * 61 % 260) - 130), 4 + (i % 4 * 2)), s_deep.Lighter(i % 3 * 0.12f));
        });
    }), E1461_SoundKey.dig, Strokes: 5);

    public static Find Rock { get; } = new(MarsThings.Slab, 96, Photo("grey inside of a rock", static p =>
    {
        p.Fill(Craft.Box(0, 0, Width, Height), s_red.Darker(0.16f));
        foreach (var (x, y, size) in new[] { (-190f, 110f, 90f), (180, 120, 70), (-200, -120, 70), (200, -100, 100) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(size, size * 0.4f))), s_red.Darker(0.26f));
        foreach (var (x, y) in new[] { (-150f, -40f), (-110, 90), (130, -110), (150, 60), (10, 140), (-30, -146) })
            p.Fill(Shape.Circle(new(x, y), 24), s_grey.Lighter(0.3f));
        p.Fill(Shape.Circle(112), s_grey.Lighter(0.3f));
        p.Fill(Shape.Circle(92), s_grey);
        p.Fill(Shape.Circle(92).Cut(Shape.Circle(new(8, -16), 92)), s_grey.Darker(0.4f));
    }), E1461_SoundKey.drill, Strokes: 4);

    public static Find Ice { get; } = new(Heap("something white in the sand", Color.Rgb(0xDB7D55), s_ice), 84, Photo("ice in the sand", static p =>
    {
        p.Fill(Craft.Box(0, 0, Width, Height), s_red);
        p.Fill(Hole, s_deep);
        p.Within(Hole, static p =>
        {
            p.Fill(Hole.Cut(Hole.Move(0, -26)), s_deep.Darker(0.3f));
            foreach (var (x, y, size, turn) in new[] { (-96f, -44f, 130f, 12f), (80, -56, 150, -14), (-6, 34, 140, 30) })
                p.At(Craft.Turned(x, y, turn), p =>
                {
                    p.Solid(Craft.Box(0, 0, size, size * 0.72f, 18), s_ice, 12);
                    p.Fill(Craft.Box(-size * 0.18f, size * 0.16f, size * 0.4f, 13, 6), Color.White);
                    p.Stroke(Shape.Draw(o => o.Move(size * 0.1f, -size * 0.2f).Line(size * 0.2f, 0).Line(size * 0.32f, size * 0.1f)), Color.Rgb(0xA5D5EE), 5);
                });
        });
    }), E1461_SoundKey.dig, Strokes: 2);

    private static Shape Hole => Shape.Soft(new(-220, 10), new(-150, 120), new(10, 140), new(170, 110), new(220, -10), new(150, -120), new(-20, -136), new(-170, -110));

    private static Picture Heap(string name, Color sand, Color? glints = null) => Picture.Draw(name, 330, 84, p =>
    {
        var heap = Shape.Soft(new(-160, -38), new(-104, -4), new(-44, 24), new(20, 34), new(84, 12), new(130, -12), new(160, -38), new(0, -44));
        p.Solid(heap, sand, 9);
        if (glints is { } white)
            foreach (var (x, y, size) in new[] { (-58f, -8f, 40f), (22, 10, 54), (88, -14, 34) })
                p.Fill(Shape.Rounded(5, new(x - (size / 2), y - 12), new(x - (size / 4), y + 13), new(x + (size / 3), y + 11), new(x + (size / 2), y - 10)), white);
    });

    private static Picture Photo(string name, Action<Painter> scene) => Picture.Draw(name, Width, Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Width, Height, 30), Color.White);
        var view = Craft.Box(0, 0, Width - 40, Height - 40, 16);
        p.Within(view, scene);
    });
}
