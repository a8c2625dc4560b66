namespace Tovana.Contents.Logic.LR613;

/// <summary>Blocks, and where each belongs.</summary>
internal sealed record Building(string Name, Vector2[] Places, params Block[] Blocks)
{
    /// <summary>What it only gets when it is built, and where: the face of a snowman.</summary>
    public (Picture Look, Vector2 At)? Finish { get; init; }

    /// <summary>The same places with other blocks.</summary>
    public Building With(string name, params Block[] blocks) => new(name, Places, blocks) { Finish = Finish };

    public Rect Area
    {
        get
        {
            var blocks = Blocks.Zip(Places, static (block, place) => Rect.Around(place, block.Picture.Size)).ToArray();
            var (left, bottom) = (blocks.Min(static block => block.Left), blocks.Min(static block => block.Bottom));
            return new(left, bottom, blocks.Max(static block => block.Right) - left, blocks.Max(static block => block.Top) - bottom);
        }
    }

    /// <summary>How it looks when it is built.</summary>
    public Picture Picture => Picture.Draw($"building {Name}", Area.Width, Area.Height, p =>
    {
        foreach (var (block, place) in Blocks.Zip(Places))
            p.Draw(block.Picture, Rect.Around(place - Area.Center, block.Picture.Size));
        if (Finish is { } finish)
            p.Draw(finish.Look, Rect.Around(finish.At - Area.Center, finish.Look.Size));
    });
}
