namespace Tovana.Contents.Math.MN663;

/// <summary>Planks over the water, as wide as every screen.</summary>
public static class Pier
{
    public static Picture Picture { get; } = Engine.Picture.Draw("pier", 2400, 260, static p =>
    {
        var wood = Colors.Wood.Sunny(0.25f);
        for (var x = -1150; x <= 1150; x += 230)
            p.Solid(Craft.Box(x, -60, 44, 150, 10), wood.Darker(0.35f));
        p.Solid(Craft.Box(0, 50, 2400, 130), wood, 26);
        for (var x = -1190; x <= 1190; x += 68)
            p.Fill(Craft.Box(x, 63, 5, 104), wood.Darker(0.16f));
    });
}
