namespace Tovana.Contents.Math.MO648.Scripts;

/// <summary>A place in the box where there is always one more block: a rod, or a small one.</summary>
public sealed record MO648_QuizBlock(Node Box, Vector2 At, bool IsRod)
{
    /// <summary>The side of a small block.</summary>
    public const float Size = 58;

    private const int Ten = 10, Order = 16;

    public int Number => IsRod ? Ten : 1;

    /// <summary>Puts the next one there.</summary>
    public Node Fill()
    {
        var source = Box.Blocks(Number, At, Size, order: Order);
        var block = IsRod ? source.Rods[0] : source.Ones[0];
        source.Remove(block);
        block.SetParent(Box);
        source.Node.Destroy();
        block.LocalPosition = new(At, 0);
        block.Pulse(1.12f);
        return block;
    }
}
