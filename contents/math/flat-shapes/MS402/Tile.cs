namespace Tovana.Contents.Math.MS402;

/// <summary>A tile in the wall that opens like a little door.</summary>
public sealed class Tile : Component
{
    private const float OpenSeconds = 0.35f, Ajar = 0.14f;

    /// <summary>The door; it hangs on its left edge.</summary>
    public Node door = null!;

    /// <summary>Whether it has a picture on it, by which others can be found.</summary>
    public bool hasPicture;

    /// <summary>What is seen as soon as it is open.</summary>
    public Node? behind;

    public void Open()
    {
        behind?.IsSwitchedOn = true;
        door.ScaleTo(new Vector3(Ajar, 1, 1), OpenSeconds);
    }

    public void Close() => door.ScaleTo(1, OpenSeconds);
}
