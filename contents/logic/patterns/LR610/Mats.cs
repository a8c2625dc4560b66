namespace Tovana.Contents.Logic.LR610;

/// <summary>Mats on a bench, one for each heap.</summary>
internal static class Mats
{
    public const float Height = 20;

    private static readonly Color[] s_colors = [Colors.Blue, Colors.Pink, Colors.Green, Colors.Orange];

    public static Picture Draw(float width, int count) => Picture.Draw($"{count} mats {width}", width, Height, p =>
    {
        foreach (var (i, at) in Arrange.Row(count, width / count).Index())
            p.Solid(Craft.Box(at.X, 0, (width / count) - 36, Height - 2, 7), s_colors[i].Lighter(0.25f), 4);
    });
}
