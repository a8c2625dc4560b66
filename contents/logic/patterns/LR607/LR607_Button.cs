namespace Tovana.Contents.Logic.LR607;

/// <summary>Something to hang up.</summary>
public sealed class LR607_Button : LoosePiece
{
    /// <summary>Which of the two kinds it is: 0 or 1.</summary>
    public int type;
}
