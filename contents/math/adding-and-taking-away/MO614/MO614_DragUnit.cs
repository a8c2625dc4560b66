namespace Tovana.Contents.Math.MO614;

/// <summary>Something to bake.</summary>
public sealed class MO614_DragUnit : LoosePiece
{
    /// <summary>Whether it belongs to the first group.</summary>
    public bool isLeft;

    /// <summary>How it looks before and after it has been in the oven.</summary>
    public Node raw = null!, baked = null!;

    /// <summary>Its place on the tray.</summary>
    public Vector2 onTray;

    public void Bake()
    {
        raw.IsSwitchedOn = false;
        baked.IsSwitchedOn = true;
    }
}
