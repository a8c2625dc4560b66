namespace Tovana.Contents.Logic.LD402;

/// <summary>A table with a cloth and little flags.</summary>
internal static class PartyTable
{
    public const float Height = 240;

    public static Picture Draw(float width) => Picture.Draw($"party table {width}", width, Height, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * ((width / 2) - 60), -50, 26, 138, 8), Color.Rgb(0xB9794A), 6);
        var cloth = Shape.Box(new((-width / 2) + 10, -50, width - 20, 166), 16);
        p.Solid(cloth, Color.Rgb(0xFFFBF2), 10);
        p.Fill(Shape.Box(new((-width / 2) + 4, 84, width - 8, 34), 14), Color.White);
        for (var x = (-width / 2) + 50; x < (width / 2) - 40; x += 66)
            p.Fill(Shape.Rounded(4, new(x, 62), new(x + 48, 62), new(x + 24, 6)), Colors.Eight[(int)((x + width) / 66) % 6]);
        p.Fill(Craft.Box(0, 64, width - 50, 5, 2), Colors.Ink.WithAlpha(0.4f));
    });
}
