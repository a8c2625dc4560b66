namespace Tovana.Contents.Logic.LS401;

/// <summary>A large fruit: what is seen of it, and what is in it.</summary>
public sealed class Fruit
{
    public const float Width = 800, Height = 720;

    private static readonly Color s_seed = Color.Rgb(0x3A2A33);

    /// <param name="leaf">Where it hung on its tree, if that is seen.</param>
    private Fruit(string name, Shape skin, Color color, Color juice, Action<Painter> outside, Action<Painter> inside, Vector2? leaf = null)
    {
        (Juice, Foot, Outside) = (juice, skin.Bounds.Bottom, Draw($"{name}", p =>
        {
            Body(p, skin, color, outside);
            if (leaf is { } at)
                Leaf(p, at);
        }));
        Inside = Draw($"{name} from inside", p => Cut(p, skin, color, inside));
    }

    public static Fruit Orange { get; } = new("orange", Shape.Circle(285), Color.Rgb(0xFF9A2B), Color.Rgb(0xF0641E), static p =>
    {
        foreach (var (x, y) in Dots(34, 250))
            p.Fill(Shape.Circle(new(x, y), 6), Color.Rgb(0xE97F12, 0.6f));
    }, static p =>
    {
        p.Fill(Shape.Circle(245), Color.Rgb(0xFFE9C4));
        for (var i = 0; i < 9; i++)
            p.Fill(Shape.Rounded(26, Around(i * 40, 26), Around((i * 40) - 16, 222), Around(i * 40, 238), Around((i * 40) + 16, 222)), Color.Rgb(0xFFB347));
    }, leaf: new(0, 262));

    public static Fruit Kiwi { get; } = new("kiwi", Shape.Ellipse(new(-335, -255, 670, 510)), Color.Rgb(0x9A6B3F), Color.Rgb(0x7CC136), static p =>
    {
        foreach (var (x, y) in Dots(70, 235))
            p.Stroke(Shape.Draw(o => o.Move(x * 1.25f, y).Line((x * 1.25f) + 10, y - 16)), Color.Rgb(0x7C5230), 5);
    }, static p =>
    {
        p.Fill(Shape.Ellipse(new(-302, -224, 604, 448)), Color.Rgb(0x8CCB3F));
        p.Fill(Shape.Ellipse(new(-190, -136, 380, 272)), Color.Rgb(0xA9DD5B));
        p.Fill(Shape.Ellipse(new(-92, -62, 184, 124)), Color.Rgb(0xF3F7D2));
        for (var i = 0; i < 26; i++)
            Seed(p, Around(i * 13.85f, i % 2 == 0 ? 128 : 152) * new Vector2(1.25f, 0.95f), i * 13.85f, 9);
    });

    public static Fruit Melon { get; } = new("melon", Shape.Ellipse(new(-375, -272, 750, 544)), Color.Rgb(0x3FA557), Color.Rgb(0xF4515C), static p =>
    {
        for (var i = -3; i <= 3; i++)
            p.Stroke(Shape.Draw(o => o.Move(i * 40, 280).Curve((i * 150) - 30, 130, (i * 130) + 30, 0).Curve((i * 150) - 30, -130, i * 40, -280)), Color.Rgb(0x267A41), 30);
    }, static p =>
    {
        p.Fill(Shape.Ellipse(new(-350, -247, 700, 494)), Color.Rgb(0xE9F5CF));
        p.Fill(Shape.Ellipse(new(-322, -220, 644, 440)), Color.Rgb(0xF4515C));
        for (var i = 0; i < 18; i++)
            Seed(p, Around(i * 20, i % 2 == 0 ? 105 : 170) * new Vector2(1.4f, 0.92f), i * 20, 13);
    });

    public static Fruit DragonFruit { get; } = new("dragon fruit", Shape.Ellipse(new(-345, -250, 690, 500)), Color.Rgb(0xF0448C), Color.Rgb(0x9B5BD6), static p =>
    {
        for (var row = 0; row < 3; row++)
            for (var i = -3; i <= 3; i++)
            {
                var (x, y) = ((i * 105) + (row % 2 * 52), 130 - (row * 130));
                p.Fill(Shape.Rounded(16, new(x - 44, y - 40), new(x + 44, y - 40), new(x + 26, y + 74)), Color.Rgb(0xD42E76));
                p.Fill(Shape.Rounded(10, new(x - 6, y + 16), new(x + 36, y + 10), new(x + 28, y + 84)), Color.Rgb(0x9CCB4E));
            }
    }, static p =>
    {
        p.Fill(Shape.Ellipse(new(-312, -218, 624, 436)), Color.Rgb(0xFFFAF7));
        foreach (var (x, y) in Dots(90, 195))
            p.Fill(Shape.Circle(new(x * 1.35f, y), 8), s_seed);
    });

    public static Fruit Apple { get; } = new("apple", Shape.Soft(new(0, 175), new(150, 300), new(345, 230), new(330, -60), new(190, -300), new(0, -235), new(-190, -300), new(-330, -60), new(-345, 230), new(-150, 300)),
        Color.Rgb(0xE8434A), Color.Rgb(0xF2A51E), static _ => { }, static p =>
    {
        p.Fill(Shape.Soft(new(0, 140), new(135, 262), new(305, 200), new(292, -50), new(170, -260), new(0, -200), new(-170, -260), new(-292, -50), new(-305, 200), new(-135, 262)), Color.Rgb(0xFFF3CF));
        p.Fill(Shape.Soft(new(0, 110), new(110, 60), new(90, -90), new(0, -120), new(-90, -90), new(-110, 60)), Color.Rgb(0xF6DFA2));
        Seed(p, new(-34, 0), 100, 17);
        Seed(p, new(34, 0), 80, 17);
    }, leaf: new(6, 205));

    /// <summary>What the line fills with.</summary>
    public Color Juice { get; }

    /// <summary>How far below its middle it stands.</summary>
    public float Foot { get; }

    public Picture Outside { get; }
    public Picture Inside { get; }

    /// <summary>The inside above or below a line from left to right.</summary>
    public Picture Half(IReadOnlyList<Vector3> line, bool isUpper)
    {
        var edge = isUpper ? Height : -Height;
        Vector2[] corners = [new(-Width, edge), new(-Width, line[0].Y), .. line.Select(static point => new Vector2(point.X, point.Y)), new(Width, line[^1].Y), new(Width, edge)];
        return Draw($"{Inside.Name} {isUpper}", p => p.Within(Shape.Polygon(corners), p => p.Draw(Inside, Rect.Around(Vector2.Zero, Inside.Size))));
    }

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Width, Height, draw);

    private static void Body(Painter p, Shape skin, Color color, Action<Painter> details)
    {
        p.Fill(skin, color.Darker(0.16f));
        p.Within(skin, p =>
        {
            p.Fill(skin.Move(-16, 20), color);
            p.Fill(Shape.Ellipse(new(-230, 90, 190, 110)), Color.White.WithAlpha(0.22f));
            details(p);
        });
    }

    private static void Cut(Painter p, Shape skin, Color color, Action<Painter> flesh)
    {
        p.Fill(skin, color);
        p.Within(skin, flesh);
    }

    private static void Leaf(Painter p, Vector2 at)
    {
        var (x, y) = (at.X, at.Y);
        p.Stroke(Shape.Draw(o => o.Move(x, y).Curve(x, y + 40, x + 14, y + 66)), Color.Rgb(0x7C5230), 18);
        p.Fill(Shape.Draw(o => o.Move(x + 8, y + 26).Curve(x + 40, y + 96, x + 132, y + 66).Curve(x + 96, y + 6, x + 8, y + 26).Close()), Color.Rgb(0x5FB956));
    }

    private static void Seed(Painter p, Vector2 at, float degrees, float size) =>
        p.At(Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)) * Matrix3x2.CreateTranslation(at), p => p.Fill(Shape.Ellipse(new(-size, -size * 0.55f, size * 2, size * 1.1f)), s_seed));

    private static Vector2 Around(float degrees, float radius) => Angles.Towards(degrees) * radius;

    /// <summary>Places spread evenly over a disc, as seeds lie in a sunflower.</summary>
    private static IEnumerable<(float X, float Y)> Dots(int count, float radius) =>
        Enumerable.Range(1, count).Select(i => Around(i * 137.5f, radius * MathF.Sqrt((float)i / count))).Select(static place => (place.X, place.Y));
}
