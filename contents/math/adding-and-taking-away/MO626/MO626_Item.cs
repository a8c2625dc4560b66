namespace Tovana.Contents.Math.MO626.Scripts;

/// <summary>A number that has fallen out of a sum.</summary>
public sealed class MO626_Item : LoosePiece
{
    public int number;
}
