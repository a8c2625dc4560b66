namespace Tovana.Contents.Logic.LR612;

/// <summary>A bank of earth, grass, sand or snow, on which a row stands.</summary>
internal static class Terrace
{
    public static Picture Draw(float width, float height, Color color) => Picture.Draw($"terrace {width}x{height} {color}", width, height, p =>
    {
        var bank = Shape.Rounded(34, new(-width / 2, -height / 2), new((-width / 2) + 26, height / 2), new((width / 2) - 26, height / 2), new(width / 2, -height / 2));
        p.Fill(bank, color);
        p.Within(bank, p =>
        {
            p.Fill(Craft.Box(0, (height / 2) - 14, width, 28), color.Lighter(0.45f));
            p.Fill(Craft.Box(0, (-height / 2) + 8, width, 16), color.Darker(0.1f));
        });
    });
}
