namespace Tovana.Contents.Logic.LD415;

/// <summary>A long wooden bench, seen from the front.</summary>
internal static class Bench
{
    public static Picture Draw(float width, float height) => Picture.Draw($"bench {width}x{height}", width, height, p =>
    {
        var wood = Color.Rgb(0xB9794A);
        foreach (var x in new[] { -0.42f, 0, 0.42f })
            p.Solid(Craft.Box(x * width, -8, 40, height - 16, 8), wood.Darker(0.15f), 6);
        p.Solid(Craft.Box(0, (height / 2) - 18, width, 36, 12), wood.Sunny(0.25f), 10);
    });
}
