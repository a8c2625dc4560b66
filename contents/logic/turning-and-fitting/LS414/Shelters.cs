namespace Tovana.Contents.Logic.LS414;

/// <summary>What protects animals, and what is left of it before the child has drawn the rest.</summary>
public static class Shelters
{
    /// <summary>From the middle of the hole in the fence to its posts.</summary>
    public const float FenceHole = 210;

    /// <summary>From the middle to the posts of the roof, and to the walls of the hut.</summary>
    public const float Wall = 290;

    /// <summary>How high roof and hut are above the ground where their roof begins, and how far the roof rises.</summary>
    public const float Eaves = 390, RoofRise = 200;

    private const float FenceHeight = 190, PostsApart = 140;

    private static readonly Color s_wood = Color.Rgb(0xC98F55), s_snow = Color.White;

    /// <summary>A long fence, in whose middle the boards are missing.</summary>
    public static Picture BrokenFence { get; } = Picture.Draw("fence with a hole", Backdrop.Width, FenceHeight + 10, static p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            Boards(p, side * ((Backdrop.Width / 4) + (FenceHole / 2)), (Backdrop.Width / 2) - FenceHole + 40);
            for (var x = FenceHole; x < Backdrop.Width / 2; x += PostsApart)
                Post(p, side * x);
        }
    });

    public static Picture FencePiece { get; } = Picture.Draw("boards of a fence", (FenceHole * 2) + 40, FenceHeight + 10, static p =>
    {
        Boards(p, 0, (FenceHole * 2) + 20);
        foreach (var x in new[] { -FenceHole, -FenceHole / 3, FenceHole / 3, FenceHole })
            Post(p, x);
    });

    /// <summary>Two posts without a roof. They stand on the middle of the lower edge.</summary>
    public static Picture Posts { get; } = Picture.Draw("posts without a roof", (Wall * 2) + 60, Eaves, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * Wall, 0, 34, Eaves, 8), s_wood, 8);
    });

    /// <summary>Held by the middle of its lower edge.</summary>
    public static Picture Roof { get; } = Picture.Draw("roof over a pig", (Wall * 2) + 200, (RoofRise * 2) + 40, static p =>
    {
        var roof = Shape.Rounded(16, new(-Wall - 70, -30), new(0, RoofRise + 10), new(Wall + 70, -30), new(Wall + 40, -70), new(-Wall - 40, -70));
        p.Solid(roof, Colors.Red, 14);
        p.Within(roof, static p =>
        {
            for (var row = 0; row < 6; row++)
                for (var x = -400 + (row % 2 * 35); x < 400; x += 70)
                    p.Fill(Craft.Box(x, -44 + (row * 44), 46, 9, 4), Colors.Red.Darker(0.16f));
        });
    });

    /// <summary>A hut that is open to the one who looks. It stands on the middle of its lower edge.</summary>
    public static Picture Hut { get; } = Picture.Draw("hut for a goat", (Wall * 2) + 160, Eaves + 130, static p =>
    {
        var foot = -(Eaves + 130) / 2;
        p.Fill(Craft.Box(0, foot + (Eaves / 2), Wall * 2, Eaves, 8), s_wood.Darker(0.35f));
        for (var y = 50; y < Eaves; y += 56)
            p.Fill(Craft.Box(0, foot + y, Wall * 2, 6), s_wood.Darker(0.48f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, foot + 22), new(460, 60))), Color.Rgb(0xF2D27A));
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * Wall, foot + (Eaves / 2), 44, Eaves, 10), s_wood, 8);
        p.Solid(Craft.Box(0, foot + Eaves + 10, (Wall * 2) + 120, 46, 14), s_wood.Darker(0.08f), 8);
        p.Fill(Shape.Draw(o => o.Move(-Wall - 62, foot + Eaves + 26).Curve(-Wall - 50, foot + Eaves + 90, -120, foot + Eaves + 108, 0, foot + Eaves + 100).Curve(140, foot + Eaves + 120, Wall + 56, foot + Eaves + 84, Wall + 62, foot + Eaves + 26).Close()), s_snow);
    });

    private static void Boards(Painter p, float middle, float width)
    {
        foreach (var y in new[] { -36, 34 })
            p.Solid(Craft.Box(middle, y, width, 30, 8), s_wood.Lighter(0.15f), 6);
    }

    private static void Post(Painter p, float x)
    {
        var top = FenceHeight / 2;
        p.Solid(Shape.Rounded(5, new(x - 19, -top), new(x + 19, -top), new(x + 19, top - 22), new(x, top), new(x - 19, top - 22)), s_wood, 6);
    }
}
