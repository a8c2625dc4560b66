namespace Tovana.Contents.Math.MM674;

/// <summary>A piece of clothing.</summary>
public sealed class MM674_Item : LoosePiece
{
    /// <summary>The wardrobe where it belongs.</summary>
    public MM674_Chiffonier home = null!;

    /// <summary>How large it is on the floor.</summary>
    public float size;
}
