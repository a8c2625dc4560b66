namespace Tovana.Contents.Logic.LS405;

/// <summary>The front of a castle, with room for doors.</summary>
internal static class CastleWall
{
    private const float Merlon = 84, MerlonHeight = 54;

    public static Picture Draw(float width, float height, Color stone) => Picture.Draw($"castle wall {width} {stone}", width + 40, height, p =>
    {
        var (top, count) = ((height / 2) - MerlonHeight, MathF.Floor(width / Merlon / 2) * 2);
        var wall = Craft.Box(0, -MerlonHeight / 2, width, height - MerlonHeight);
        p.Fill(wall, stone);
        p.Within(wall, p =>
        {
            for (var (row, y) = (0, top - 60); y > -height / 2; (row, y) = (row + 1, y - 64))
                for (var x = (-width / 2) + (row * 97 % 150); x < width / 2; x += 230)
                    p.Fill(Craft.Box(x, y, 74, 30, 9), stone.Darker(0.07f));
        });
        for (var i = 0; i <= count; i += 2)
            p.Solid(Craft.Box((i - (count / 2)) * (width - Merlon) / count, top + (MerlonHeight / 2) - 6, Merlon, MerlonHeight, 8), stone, 6);
        p.Solid(Craft.Box(0, top - 8, width + 28, 26, 10), stone.Darker(0.1f), 6);
    });
}
