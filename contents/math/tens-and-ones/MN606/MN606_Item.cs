namespace Tovana.Contents.Math.MN606;

/// <summary>A number to choose, by a tap or by carrying it to its plot.</summary>
public sealed class MN606_Item : LoosePiece
{
    public Numeral face = null!;

    public int num { get; private set; }

    public void Show(int number)
    {
        num = number;
        face.Show(number);
    }
}
