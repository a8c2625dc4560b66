namespace Tovana.Contents.Math.MN442;

/// <summary>A cup or a cone with its number.</summary>
public sealed class MN442_Cup : Component
{
    public int number;
    public DropPlace place = null!;
    public TextRenderer digit = null!;

    /// <summary>What it looks like when it has been filled.</summary>
    public Node full = null!;

    protected override void OnCreate()
    {
        full.IsSwitchedOn = false;
        place.Spot = static _ => new(0, MN442_Stage.MachineAbove);
    }
}
