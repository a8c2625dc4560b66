namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>Shows in the script, pale, where the block in the hand would come to lie.</summary>
public sealed class PlavoSimulationBlock : Component
{
    private const float Paleness = 0.45f;

    /// <summary>The pale picture.</summary>
    public SpriteRenderer image = null!;

    /// <summary>Looks like this block from now on.</summary>
    internal void Copy(PlavoCommandBlock block)
    {
        (image.Sprite, image.Mode, image.Size) = (block.body.Sprite, block.body.Mode, block.body.Size);
        image.Color = Color.White.WithAlpha(Paleness);
        // A frame lies below what it would hold.
        image.SortingOrder = block is PlavoCommandBlockContainer ? -1 : 0;
    }

    internal void Lie(PlavoCommandBlockContainer line, float x, float width)
    {
        Node.SetParent(line.Node);
        Node.LocalPosition = new(x, 0, 0);
        image.Size = new(width, image.Size.Y);
    }
}
