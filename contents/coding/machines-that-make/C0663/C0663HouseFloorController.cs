namespace Tovana.Contents.Coding.C0663;

/// <summary>A floor of the house. Each coat that the printer lays on it lies over the last one, also a wrong one.</summary>
public sealed class C0663HouseFloorController : Component
{
    private const float TipAbove = 12;

    public FloorData data = null!;

    /// <summary>0 on the ground.</summary>
    public int floorNumber;

    /// <summary>What each work makes of a floor. Paint without a wall falls down.</summary>
    public IReadOnlyDictionary<(EPrinterAction Action, EFloorStatus Before), SideFill> coats = new Dictionary<(EPrinterAction, EFloorStatus), SideFill>();

    /// <summary>Shows where a floor is missing.</summary>
    public Node outline = null!;

    /// <summary>Flashes where something went wrong.</summary>
    public SpriteRenderer incorrectMark = null!;

    /// <summary>Where the floor is, in the world.</summary>
    public Rect Area => coats[(EPrinterAction.Cement, EFloorStatus.Empty)].Bounds;

    /// <summary>Where the tools of the printer begin.</summary>
    public Vector2 PrinterStartPosition => new(Area.Left, Area.Top + TipAbove);

    public EFloorStatus CurrentStatus { get; private set; }

    public bool IsComplete => CurrentStatus == data.TargetStatus;

    /// <summary>Whether it stands and is lost with a wrong block: what was finished before the stage began stays.</summary>
    public bool IsAtStake => CurrentStatus != EFloorStatus.Empty && data.InitStatus != data.TargetStatus;

    /// <summary>As it was at first.</summary>
    public void Renew()
    {
        CurrentStatus = data.InitStatus;
        foreach (var ((action, before), coat) in coats)
            coat.Share = (int)before == (int)action && before < CurrentStatus ? 1 : 0;
        incorrectMark.Node.IsSwitchedOn = false;
        outline.IsSwitchedOn = true;
    }

    /// <summary>Nothing is left of it.</summary>
    public void Vanish()
    {
        foreach (var coat in coats.Values)
            coat.Share = 0;
        incorrectMark.Node.IsSwitchedOn = false;
    }

    /// <summary>What the printer lays on now, or null where it has nothing to hold on to.</summary>
    public SideFill? StartPrint(EPrinterAction action) => coats.GetValueOrDefault((action, CurrentStatus));

    /// <summary>The work was right.</summary>
    public void ApplyNextStatus() => CurrentStatus++;
}
