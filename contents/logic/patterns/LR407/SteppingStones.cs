namespace Tovana.Contents.Logic.LR407;

/// <summary>What floats in a pond or lies in it, and carries a frog.</summary>
internal static class SteppingStones
{
    private const float Width = 360, Height = 200, InRow = 84;

    private static readonly Color s_ripple = Color.Rgb(0x2F7FB0, 0.25f);

    public static HopTile Leaf { get; } = new("leaf", Things.LotusLeaf(), InRow, 0);

    public static HopTile Flower { get; } = new("flower", Things.LotusLeaf(hasFlower: true, Color.Rgb(0x2E9C7C)), InRow, 0);

    public static HopTile Stone { get; } = new("stone", Picture.Draw("stepping stone", Width, Height, static p =>
    {
        var stone = Color.Rgb(0xA9A4B8);
        p.Fill(Shape.Ellipse(new(-172, -96, 344, 124)), s_ripple);
        p.Fill(Shape.Box(new(-150, -80, 300, 120), 58), stone.Darker(0.25f));
        p.Fill(Shape.Ellipse(new(-150, -46, 300, 112)), stone);
        p.Fill(Shape.Ellipse(new(-96, 8, 120, 34)), stone.Lighter(0.35f));
    }), InRow, 4);

    public static HopTile Log { get; } = new("log", Picture.Draw("floating log", Width, Height, static p =>
    {
        var bark = Color.Rgb(0x9A6238);
        p.Fill(Shape.Ellipse(new(-174, -96, 348, 110)), s_ripple);
        p.Solid(Shape.Box(new(-166, -62, 320, 112), 50), bark, 16);
        foreach (var (x, y) in new[] { (-110f, 16f), (-70, -18), (-20, 22) })
            p.Fill(Craft.Box(x, y, 80, 9, 4), bark.Darker(0.25f));
        p.Fill(Shape.Ellipse(new(82, -58, 76, 104)), Color.Rgb(0xE9C08D));
        p.Fill(Shape.Ellipse(new(102, -32, 36, 52)), Color.Rgb(0xC99258));
    }), InRow, 6);

    public static HopTile Turtle { get; } = new("turtle", Pictures.Get("turtle"), 125, 24);

    /// <summary>A pond that reaches from the bank with the frog to the one with the chest, and to the lower edge of the screen.</summary>
    public static Picture Pond { get; } = Picture.Draw("pond to cross", 1240, 520, static p =>
    {
        p.Fill(Shape.Ellipse(new(-600, -560, 1200, 815)), Color.Rgb(0xD9B98A));
        var water = Shape.Ellipse(new(-572, -560, 1144, 795));
        p.Fill(water, Color.Rgb(0x62B9E8));
        p.Within(water, static p =>
        {
            foreach (var (x, y, length) in new[] { (-330f, 190f, 90f), (120, 205, 130), (330, 20, 90), (-40, 0, 120), (-380, -20, 70), (-300, -225, 110), (210, -230, 90) })
                p.Fill(Craft.Box(x, y, length, 9, 4), Color.White.WithAlpha(0.5f));
        });
    });
}
