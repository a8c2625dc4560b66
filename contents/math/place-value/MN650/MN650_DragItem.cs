namespace Tovana.Contents.Math.MN650.Scripts;

/// <summary>A friend with a number in digits.</summary>
public sealed class MN650_DragItem : LoosePiece
{
    public SkeletonRenderer figure = null!;

    /// <summary>The card with the number.</summary>
    public Node label = null!;
    public Numeral digits = null!;

    public int number { get; private set; }

    public void Show(int value)
    {
        number = value;
        digits.Show(value);
    }
}
