namespace Tovana.Contents.Math.MM507.Scripts;

/// <summary>A friend who waits on the bench, and is carried to a seat.</summary>
public sealed class MM507_Item : LoosePiece
{
    public MM507_Animation figure = null!;

    /// <summary>No two friends weigh the same: the seesaw always tells who is heavier.</summary>
    public int weight;

    /// <summary>The keys of what is said when it is the heavier or the lighter one.</summary>
    public string heavier = "", lighter = "";
}
