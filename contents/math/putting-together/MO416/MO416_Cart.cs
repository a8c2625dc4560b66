namespace Tovana.Contents.Math.MO416;

/// <summary>A cart with two heaps.</summary>
public sealed class MO416_Cart : ClickableObject
{
    /// <summary>Whether both heaps together make the number that is asked for.</summary>
    public bool isRight;

    /// <summary>The first heap, and the second one.</summary>
    public Node[] grains = [];

    /// <summary>"2 + 3 = 5".</summary>
    public string sum = "";
}
