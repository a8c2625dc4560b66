namespace Tovana.Contents.Exp;

/// <summary>The sloth, and what grows where it lives.</summary>
internal static class SlothTrees
{
    /// <summary>From the feet of a sloth up to its hands, when it hangs.</summary>
    public const float HangingHeight = 336;

    /// <summary>Of a platform with its trunk; one stands on its upper edge.</summary>
    public const float PlatformHeight = 800;

    /// <summary>Of the railing behind it.</summary>
    public const float RailingHeight = 130;

    private const float BoughHeight = 110;
    private const int Boards = 15;

    private static readonly Color s_bark = Color.Rgb(0x9A6A48);

    public static SkeletonData Sloth => Guests.Get("sloth");

    /// <summary>Its head alone, for cards and messages.</summary>
    public static Picture Face { get; } = Sloth.ToPicture(FacePart.Head, Mood.Calm, 250);

    /// <summary>A bough to hang on and to sit on. It grows to the left, as long as one likes.</summary>
    public static Picture Bough(float length) => Picture.Draw($"bough {length}", length, BoughHeight, p =>
    {
        var (half, waves) = (length / 2, (int)MathF.Round(length / 400));
        var bough = Shape.Draw(o =>
        {
            // Its end is thin.
            o.Move(-half, 12);
            for (var i = 0; i < waves; i++)
            {
                var (x, step) = (-half + (i * length / waves), length / waves);
                o.Curve(x + (step * 0.3f), 24, x + (step * 0.4f), 34 - (i % 2 * 18), x + (step * 0.5f), 30 - (i % 2 * 14)).Curve(x + (step * 0.6f), 26, x + (step * 0.8f), 24, x + step, 24);
            }
            o.Line(half, -20);
            for (var i = waves; i > 0; i--)
            {
                var (x, step) = (-half + (i * length / waves), length / waves);
                o.Curve(x - (step * 0.3f), -20, x - (step * 0.6f), -34 + (i % 2 * 12), x - step, i > 1 ? -20 : 2);
            }
            o.Close();
        });
        p.Fill(bough, s_bark.Darker(0.18f));
        p.Within(bough, p =>
        {
            p.Fill(bough.Move(0, 12), s_bark);
            p.Fill(bough.Move(0, 34), s_bark.Lighter(0.16f));
            for (var x = -half + 60; x < half; x += 170)
                p.Stroke(Shape.Draw(o => o.Move(x, -2).Curve(x + 40, 6, x + 96, -4)), s_bark.Darker(0.16f), 5);
        });
    });

    /// <summary>Puts boards into a stage, with a railing behind whoever stands on them.</summary>
    /// <param name="deck">The middle of their upper edge.</param>
    public static void AddPlatform(Node parent, float width, Vector2 deck, int order)
    {
        parent.Picture(Railing(width), deck + new Vector2(0, RailingHeight / 2), order: order);
        parent.Picture(Platform(width), deck - new Vector2(0, PlatformHeight / 2), order: order);
    }

    /// <summary>The same in a film.</summary>
    public static void AddPlatform(Storyboard story, float width, Vector2 deck)
    {
        story.Add(Railing(width), deck + new Vector2(0, RailingHeight / 2), RailingHeight);
        story.Add(Platform(width), deck - new Vector2(0, PlatformHeight / 2), PlatformHeight);
    }

    /// <summary>Stands at the far edge of the boards.</summary>
    public static Picture Railing(float width) => Picture.Draw($"railing {width}", width, RailingHeight, p =>
    {
        var (half, posts) = ((width / 2) - 30, (int)MathF.Ceiling(width / 130));
        for (var i = 0; i <= posts; i++)
            p.Fill(Craft.Box(-half + (i * 2 * half / posts), -6, 15, RailingHeight - 12, 5), s_bark.Lighter(0.3f));
        foreach (var y in new[] { 52, 2 })
            p.Fill(Craft.Box(0, y, (2 * half) + 24, 13, 6), s_bark.Lighter(0.45f));
    });

    /// <summary>Boards around a trunk that comes up from far below.</summary>
    public static Picture Platform(float width) => Picture.Draw($"platform {width}", width, PlatformHeight, p =>
    {
        const float Top = PlatformHeight / 2, Board = 58;
        p.Fill(Shape.Draw(static o => o.Move(-74, Top - 30).Curve(-62, 100, -100, -Top).Line(100, -Top).Curve(62, 100, 74, Top - 30).Close()), s_bark);
        p.Fill(Shape.Draw(static o => o.Move(20, Top - 30).Curve(12, 100, 34, -Top).Line(100, -Top).Curve(62, 100, 74, Top - 30).Close()), s_bark.Lighter(0.14f));
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 40, Top - 270).Line(side * width * 0.36f, Top - 50)), s_bark.Darker(0.16f), 34);
        p.Fill(Craft.Box(0, Top - Board - 12, width - 40, 34, 10), s_bark.Darker(0.22f));
        for (var i = 0; i < Boards; i++)
            p.Fill(Shape.Box(new((-width / 2) + (i * width / Boards) + 2, Top - Board, (width / Boards) - 4, Board), 7), Color.Rgb(0xCF9660).Lighter(i % 3 * 0.1f));
        for (var i = 0; i < 3; i++)
            p.Draw(Leaves(i), Rect.Around(new((i % 2 == 0 ? -1 : 1) * 90, Top - 250 - (i * 170)), new(190, 134)));
    });

    /// <summary>Eggs in a nest of twigs.</summary>
    public static Picture Nest { get; } = Picture.Draw("nest", 200, 150, static p =>
    {
        foreach (var (x, y, turn) in new[] { (-38f, 14f, 0.25f), (38, 14, -0.25f), (0, 24, 0) })
            p.At(Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(x, y), static p =>
            {
                p.Solid(Shape.Ellipse(Rect.Around(Vector2.Zero, new(52, 70))), Color.Rgb(0xFFF3D6), 4);
                p.Fill(Shape.Circle(new(-8, 12), 5), Color.Rgb(0xD9A066));
                p.Fill(Shape.Circle(new(9, 20), 4), Color.Rgb(0xD9A066));
            });
        p.Fill(Shape.Draw(static o => o.Move(-94, 10).Curve(-86, -66, -40, -70, 0, -70).Curve(40, -70, 86, -66, 94, 10).Curve(50, -12, -50, -12, -94, 10).Close()), s_bark.Darker(0.1f));
        for (var i = 0; i < 11; i++)
            p.Stroke(Shape.Draw(o => o.Move(-92 + (i * 14), 2 - (i % 3 * 22)).Line(-48 + (i * 14), -14 - (i * 5 % 4 * 12))), s_bark.Lighter(i % 2 == 0 ? 0.4f : 0.2f), 6);
    });

    /// <summary>A ball of leaves, behind which somebody may sit.</summary>
    public static Picture Leaves(int kind) => Picture.Draw($"leaves {kind}", 240, 170, p =>
    {
        Color[] greens = [Color.Rgb(0x4E9A3F), Color.Rgb(0x64B04A), Color.Rgb(0x3F8A4B)];
        var green = greens[kind % greens.Length];
        for (var i = 0; i < 26; i++)
        {
            // Leaves turn around the middle as they do around any twig, so that no two lie on each other.
            var (sin, cos) = MathF.SinCos((i + kind) * 2.4f);
            var far = 1 - MathF.Sqrt(i / 26f);
            p.At(Matrix3x2.CreateRotation(MathF.Atan2(sin, cos)) * Matrix3x2.CreateTranslation(cos * far * 74, (sin * far * 44) - 4), p =>
            {
                var leaf = Shape.Soft(new(-34, 0), new(-8, 20), new(34, 0), new(-8, -20));
                p.Fill(leaf, green.Lighter(i / 26f * 0.34f));
                p.Stroke(Shape.Draw(static o => o.Move(-26, 0).Line(20, 0)), green.Darker(0.08f), 3);
            });
        }
    });
}
