namespace Tovana.Contents.Math.MN654;

/// <summary>Somebody in the row, with a number. It is touched when it stands in the wrong place, and then carried to the right one.</summary>
public sealed class MN654_Runner : Component
{
    public SkeletonRenderer figure = null!;
    public TextRenderer text = null!;

    /// <summary>What its number stands on.</summary>
    public Node plate = null!;

    public int Number { get; private set; }

    /// <summary>Where in the row it belongs.</summary>
    public int Index { get; private set; }

    public bool IsFound { get; set; }

    public void SetNumber(int number, int index)
    {
        (Number, Index) = (number, index);
        text.Text = $"{number}";
    }
}
