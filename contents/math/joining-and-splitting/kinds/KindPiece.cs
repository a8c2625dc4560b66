namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>One of many things of two kinds. It is carried to where it belongs, or tapped.</summary>
public sealed class KindPiece : LoosePiece
{
    /// <summary>0 or 1.</summary>
    public int kind;
}
