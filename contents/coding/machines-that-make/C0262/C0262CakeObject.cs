namespace Tovana.Contents.Coding.C0262;

/// <summary>A cake that waits for its decoration. A wrong one doesn't stay where it was put.</summary>
public sealed class C0262CakeObject : Component
{
    private const float FlightSeconds = 0.6f, FlightHeight = 120, SlipSeconds = 0.5f, SlipDegrees = -24;

    private static readonly Vector3 s_slip = new(62, -22, 0);

    public ECakeKind kind;

    /// <summary>Cream with a topping, where it belongs.</summary>
    public IReadOnlyDictionary<ECakeKind, Node> decorations = new Dictionary<ECakeKind, Node>();

    private Vector3 _top;

    /// <summary>Takes a decoration that comes flying.</summary>
    public async Task SetDeco(ECakeKind topping, Vector3 from, CancellationToken run)
    {
        var decoration = decorations[topping];
        var top = Node.ToWorld(_top);
        decoration.Position = from;
        decoration.IsSwitchedOn = true;
        await decoration.JumpTo(top, FlightHeight, FlightSeconds).Finished(run);
        if (topping == kind)
        {
            Node.Pulse(1.06f);
            return;
        }
        decoration.TurnLocalTo(SlipDegrees, SlipSeconds);
        await decoration.MoveLocalTo(_top + s_slip, SlipSeconds).Ease(Ease.OutBounce).Finished(run);
    }

    public void Renew()
    {
        foreach (var decoration in decorations.Values)
        {
            decoration.LocalAngles = Vector3.Zero;
            decoration.IsSwitchedOn = false;
        }
    }

    protected override void OnCreate() => _top = decorations[kind].LocalPosition;
}
