namespace Tovana.Contents.Logic.LS613;

/// <summary>What stays from planet to planet: the view, the planets with their lamps, and the robot in its flying saucer, who comes along from one to the next.</summary>
public sealed class SpaceFlight : ShareData
{
    private const float Hidden = 700, FlightSeconds = 1, HoverHeight = 14, HoverSeconds = 1.6f;

    public LS613Camera cameraMan = null!;
    public LampRing[] rings = [];

    /// <summary>The saucer, and who sits in it.</summary>
    public SkeletonRenderer ufo = null!;
    public Passenger pilot = null!;

    public void UfoIn()
    {
        ufo.Node.IsSwitchedOn = true;
        ufo.Node.MoveLocalYTo(0, FlightSeconds).Ease(Ease.OutQuad);
    }

    public void UfoOut() => ufo.Node.MoveLocalYTo(Hidden, FlightSeconds).Ease(Ease.InQuad);

    public void Act(string animation) => pilot.State.PlayOnce(animation);

    protected override void OnCreate()
    {
        base.OnCreate();
        ufo.Node.LocalPosition = new(0, Hidden, 0);
        ufo.Node.Parent!.MoveLocalYTo(HoverHeight, HoverSeconds).Ease(Ease.InOutSine).BackAndForth();
    }
}
