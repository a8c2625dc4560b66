namespace Tovana.Contents.Logic.LR608;

/// <summary>What the fruits are on: thin sticks in a wooden stand.</summary>
internal static class FruitStick
{
    public const float Height = 430, BlockHeight = 78;

    public static Picture Stick { get; } = Picture.Draw("fruit stick", 24, Height, static p =>
        p.Solid(Shape.Rounded(4, new(-7, -Height / 2), new(7, -Height / 2), new(7, (Height / 2) - 34), new(0, (Height / 2) - 4), new(-7, (Height / 2) - 34)), Color.Rgb(0xDDB27A), 4));

    /// <summary>A block with a board behind the sticks, so that the fruits are seen well.</summary>
    public static Picture Stand(float width) => Picture.Draw($"fruit stand {width}", width, Height + BlockHeight, p =>
    {
        var foot = -(Height / 2);
        p.Solid(Craft.Box(0, (BlockHeight / 2) - 6, width - 16, Height, 30), Color.Rgb(0xC98A52), 8);
        p.Fill(Craft.Box(0, (BlockHeight / 2) - 6, width - 44, Height - 28, 20), Color.Rgb(0xFFFBF0));
        p.Solid(Craft.Box(0, foot, width, BlockHeight, 20), Color.Rgb(0x9A6440), 14);
    });
}
