namespace Tovana.Contents.Math.MN650.Scripts;

/// <summary>A friend with a number in digits.</summary>
public sealed class MN650_DragItem : LoosePiece
{
    public SkeletonRenderer figure = null!;

    /// <summary>Its own, dark enough for digits on white.</summary>
    public Color color;

    /// <summary>How much higher it has to sit to look over the rim of a cup.</summary>
    public float rise;

    /// <summary>The card with the number.</summary>
    public Node label = null!;
    public Numeral digits = null!;

    public int number { get; private set; }

    public void Show(int value)
    {
        number = value;
        digits.Show(value);
    }

    /// <summary>Reads the number aloud; gives its length.</summary>
    public float NumberSoundPlayOn()
    {
        label.Pulse(1.25f);
        return SpokenNumber.Say(number);
    }
}
