namespace Tovana.Contents.Math.MM516.Scripts;

/// <summary>Something to wear, which hangs on the rail.</summary>
public sealed class MM516_Item : LoosePiece
{
    /// <summary>Whether it is the one that the stage asks for.</summary>
    public bool isCorrect;
}
