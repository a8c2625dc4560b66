namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>One of many things of several kinds. It is carried to where it belongs, or tapped.</summary>
public sealed class KindPiece : LoosePiece
{
    /// <summary>From 0 on.</summary>
    public int kind;
}
