namespace Tovana.Contents.Math.InOrder;

/// <summary>Something with a number that waits for its turn.</summary>
public sealed class OrderStop : Component
{
    public int number;
    public DropPlace place = null!;

    /// <summary>What is there until it is the turn, and what is left then.</summary>
    public Node whole = null!, left = null!;

    /// <summary>Where a visitor comes to rest, seen from here.</summary>
    public Vector2 rest;

    public bool IsDone { get; private set; }

    public void Finish() => (IsDone, whole.IsSwitchedOn, left.IsSwitchedOn) = (true, false, true);

    protected override void OnCreate()
    {
        left.IsSwitchedOn = false;
        place.Spot = _ => rest;
    }
}
