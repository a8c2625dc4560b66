namespace Tovana.Contents.Math.InOrder;

/// <summary>Something with a number that waits for its turn.</summary>
public sealed class OrderStop : Component
{
    public int number;
    public DropPlace place = null!;

    /// <summary>What is there until it is the turn, and what is left then.</summary>
    public Node whole = null!, left = null!;

    /// <summary>A light behind it, while it calls and at the end.</summary>
    public Node halo = null!;

    /// <summary>The number on it, and its colour on what is left.</summary>
    public TextRenderer digit = null!;
    public Color inkLeft = Color.White;

    /// <summary>Where a visitor comes to rest, seen from here.</summary>
    public Vector2 rest;

    /// <summary>Whether it is whole again at the end, as a flower is.</summary>
    public bool isRenewed;

    public bool IsDone { get; private set; }

    public void Finish()
    {
        (IsDone, whole.IsSwitchedOn, halo.IsSwitchedOn, left.IsSwitchedOn) = (true, false, false, true);
        digit.Style = digit.Style with { Color = inkLeft };
        // It doesn't invite anybody any more.
        place.Swelling = 1;
    }

    public void Shine()
    {
        halo.IsSwitchedOn = true;
        if (isRenewed)
            (whole.IsSwitchedOn, left.IsSwitchedOn) = (true, false);
    }

    protected override void OnCreate()
    {
        left.IsSwitchedOn = halo.IsSwitchedOn = false;
        place.Spot = _ => rest;
    }
}
