namespace Tovana.Contents.Logic.LS401;

/// <summary>The table of the fruit bar.</summary>
internal static class FruitTable
{
    private const float Width = 2400, Height = 330;

    public static Picture Picture { get; } = Engine.Picture.Draw("fruit table", Width, Height, static p =>
    {
        p.Fill(Shape.Box(new(-Width / 2, -Height / 2, Width, Height)), Color.Rgb(0x3DB7A4));
        for (var x = -Width / 2; x < Width / 2; x += 160)
            p.Fill(Shape.Box(new(x, -Height / 2, 80, Height)), Color.Rgb(0x5CCBB9));
        p.Fill(Shape.Box(new(-Width / 2, (Height / 2) - 52, Width, 14)), Color.Rgb(0x2B2247, 0.14f));
        p.Fill(Shape.Box(new(-Width / 2, (Height / 2) - 40, Width, 40)), Colors.Wood);
        p.Fill(Shape.Box(new(-Width / 2, (Height / 2) - 12, Width, 12)), Colors.Wood.Lighter(0.3f));
    });
}
