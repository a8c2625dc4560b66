namespace Tovana.Contents.Math.MS405.Scripts;

/// <summary>An everyday thing that turns into the solid whose shape it has.</summary>
public sealed class MS405_Button : Component
{
    private const float HalfTurnSeconds = 0.25f;

    public ToyKind type;

    public Node thing = null!, solid = null!;

    public bool IsCorrected { get; private set; }

    public void Turn()
    {
        IsCorrected = true;
        thing.ScaleTo(new Vector3(0, 1, 1), HalfTurnSeconds).OnComplete(() =>
        {
            (thing.IsSwitchedOn, solid.IsSwitchedOn) = (false, true);
            solid.ScaleTo(1, HalfTurnSeconds).From(new Vector3(0, 1, 1));
        });
    }

    protected override void OnCreate() => solid.IsSwitchedOn = false;
}
