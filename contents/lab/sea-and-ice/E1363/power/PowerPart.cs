namespace Tovana.Contents.Exp.E1363;

/// <summary>A part of the circuit in the child's hand.</summary>
public sealed class PowerPart : LoosePiece
{
    public PartKind kind;

    /// <summary>Shows another picture of itself.</summary>
    internal void Look(Picture picture) => Node.Get<SpriteRenderer>()!.Sprite = new Sprite(picture);
}
