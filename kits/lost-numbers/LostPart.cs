namespace Tovana.Modules.LostNumbers;

/// <summary>A lost number in the tray.</summary>
public sealed class LostPart : LoosePiece
{
    public int number;
}
