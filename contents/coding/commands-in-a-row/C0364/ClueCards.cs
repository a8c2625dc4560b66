namespace Tovana.Contents.Coding.C0364;

/// <summary>Cards that show only what is asked about, so that the animal stays hidden: its home, its tail, its head.</summary>
internal static class ClueCards
{
    private const float Size = 360, Window = 300, EdgeWidth = 5;

    private static readonly Color s_water = Color.Rgb(0x7CC6EA), s_deep = Color.Rgb(0x4FA3D6), s_snow = Color.Rgb(0xF4F9FE), s_sky = Color.Rgb(0xB9DDF3), s_edge = Color.Rgb(0x6C7F9C), s_feather = Color.Rgb(0xEAF0F8);

    /// <summary>What is seen of an animal at a question: the middle of that part and its width, as shares of the whole picture.</summary>
    private static readonly Dictionary<(EAnimalType, int), (string Animation, Vector2 Middle, float Width)> s_parts = new()
    {
        [(EAnimalType.ElephantSeal, 2)] = ("idle", new(0.14f, 0.2f), 0.34f),
        [(EAnimalType.HarpSeal, 2)] = ("idle", new(0.14f, 0.2f), 0.34f),
        [(EAnimalType.Narwhal, 2)] = ("idle", new(0.12f, 0.6f), 0.3f),
        [(EAnimalType.Grampus, 2)] = ("idle", new(0.12f, 0.6f), 0.34f),
        [(EAnimalType.ElephantSeal, 4)] = ("idle", new(0.82f, 0.46f), 0.27f),
        [(EAnimalType.HarpSeal, 4)] = ("idle", new(0.78f, 0.52f), 0.2f),
        [(EAnimalType.Narwhal, 5)] = ("idle", new(0.84f, 0.6f), 0.36f),
        [(EAnimalType.Grampus, 5)] = ("idle", new(0.8f, 0.5f), 0.36f),
        [(EAnimalType.Reindeer, 3)] = ("idle", new(0.4f, 0.1f), 0.5f),
        [(EAnimalType.ArcticFox, 3)] = ("idle", new(0.5f, 0.1f), 0.5f),
        [(EAnimalType.Reindeer, 7)] = ("idle", new(0.75f, 0.86f), 0.5f),
        [(EAnimalType.ArcticFox, 7)] = ("idle", new(0.75f, 0.84f), 0.4f),
    };

    /// <summary>What the rover has seen of an animal when it asks this question.</summary>
    public static Picture Of(C0364_AnimalData animal, int node) => Frame($"clue {animal.Name} {node}", p =>
    {
        Home(p, isWet: QuestionTree.WayTo(animal.GoalIndex)[0] == 2);
        // Seals lie on a floe.
        if (node > 1 && animal.GoalIndex is 8 or 9)
            p.Fill(Shape.Draw(static o => o.Move(-190, -30).Curve(-120, 6, 60, -6, 190, 4).Line(190, -200).Line(-190, -200).Close()), s_snow);
        if (animal.AnimalType == EAnimalType.SnowyOwl && node == 3)
            DrawClearly(p, Wing);
        if (!s_parts.TryGetValue((animal.AnimalType, node), out var part))
            return;
        var whole = animal.Figure.ToPicture(part.Animation, 0.3f);
        var size = whole.Size * (Window / (whole.Size.X * part.Width));
        var place = Rect.Around((new Vector2(0.5f) - part.Middle) * size, size);
        DrawClearly(p, p => p.Draw(whole, place));
    });

    /// <summary>The whole animal, once it is found.</summary>
    public static Picture Portrait(C0364_AnimalData animal) => Picture.Draw($"portrait {animal.Name}", 200, 200, p =>
    {
        var (whole, circle) = (animal.Figure.ToPicture(), Shape.Circle(98));
        p.Fill(circle, animal.GoalIndex is 10 or 11 ? s_water : s_sky);
        var size = whole.Size * (172 / MathF.Max(whole.Size.X, whole.Size.Y));
        p.Within(circle, p => p.Draw(whole, Rect.Around(default, size)));
    });

    /// <summary>White fur and feathers need an edge on snow.</summary>
    private static void DrawClearly(Painter p, Action<Painter> draw)
    {
        p.Filtered(PictureFilter.Halo(s_edge, EdgeWidth), draw);
        draw(p);
    }

    /// <summary>Stretched out, feather by feather: from farther away it would be a pale leaf on snow.</summary>
    private static void Wing(Painter p)
    {
        foreach (var (count, length, color) in new[] { (8, 250f, s_feather.Darker(0.1f)), (6, 150, s_feather) })
            for (var i = 0; i < count; i++)
                p.At(Craft.Turned(125, 85, -10 + (i * 84f / (count - 1))), p =>
                {
                    p.Solid(Craft.Box(-length / 2, 0, length, 44, 22), color, 5);
                    p.Fill(Craft.Box(44 - length, 0, 10, 28, 5), s_edge.WithAlpha(0.6f));
                });
    }

    private static Picture Frame(string name, Action<Painter> draw) => Picture.Draw(name, Size + (2 * Things.ShadowMargin), Size + (2 * Things.ShadowMargin), p =>
    {
        var window = Craft.Box(0, 4, Window, Window, 30);
        p.Draw(Things.Card("", Colors.Purple, Size, Size), Rect.Around(default, new(Size + (2 * Things.ShadowMargin))));
        p.Within(window, draw);
    });

    /// <summary>Water with waves, or snow with tracks in it.</summary>
    private static void Home(Painter p, bool isWet)
    {
        p.Fill(Craft.Box(0, 0, Size, Size), isWet ? s_water : s_sky);
        if (isWet)
        {
            for (var row = 0; row < 4; row++)
                for (var i = -2; i < 3; i++)
                {
                    var at = new Vector2((i * 84) + (row % 2 * 42), 110 - (row * 74));
                    p.Stroke(Shape.Draw(o => o.Move(at.X - 30, at.Y).Curve(at.X - 14, at.Y + 18, at.X, at.Y).Curve(at.X + 14, at.Y - 18, at.X + 30, at.Y)), s_deep, 9);
                }
            return;
        }
        p.Fill(Shape.Ellipse(new(-320, -330, 560, 400)), s_snow.Darker(0.05f));
        p.Draw(Pictures.Get("evergreen tree"), Rect.Around(new(-66, 62), new(120)));
        p.Fill(Shape.Ellipse(new(-180, -380, 600, 400)), s_snow);
    }
}
