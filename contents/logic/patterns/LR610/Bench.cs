namespace Tovana.Contents.Logic.LR610;

/// <summary>A long bench with a mat for each heap.</summary>
internal static class Bench
{
    public const float Height = 290;

    private const float Plank = 34, MatHeight = 16;

    private static readonly Color[] s_mats = [Colors.Blue, Colors.Pink, Colors.Green, Colors.Orange];

    /// <param name="mats">How many heaps have their place on it.</param>
    public static Picture Draw(float width, int mats) => Picture.Draw($"bench {width} {mats}", width + 20, Height, p =>
    {
        const float Top = (Height / 2) - MatHeight;
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * ((width / 2) - 70), -12, 36, Height - 40, 10), Colors.Wood.Darker(0.12f), 6);
        p.Solid(Craft.Box(0, Top - (Plank / 2), width, Plank, 14), Colors.Wood, 8);
        foreach (var (i, at) in Arrange.Row(mats, width / mats).Index())
            p.Solid(Craft.Box(at.X, Top + (MatHeight / 2) - 2, (width / mats) - 36, MatHeight, 7), s_mats[i].Lighter(0.25f), 4);
    });
}
