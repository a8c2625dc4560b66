namespace Tovana.Contents.Math.MO526.Scripts;

/// <summary>A wet card with red and blue dots, which belongs on the line with the number of both.</summary>
public sealed class MO526_MoveSlot : LoosePiece
{
    public int red, blue;

    public int Sum => red + blue;
}
