namespace Tovana.Contents.Math.Polygons;

/// <summary>A question about shapes, which slide in from below, one after the other.</summary>
public abstract class ShapesStage : RuskelStage<RuskelShareData>
{
    private const float SlideWay = 100, SlideSeconds = 0.5f;

    protected override bool CountsSlips => true;

    /// <summary>A tapped shape is seen on its way.</summary>
    protected override float TapFlightSeconds => 0.7f;

    /// <summary>What was right settles in its place first.</summary>
    protected override float SecondsAfterRight => 1.2f;

    protected override float ChoicesApart => 0.15f;

    protected override float RestSeconds => SlideSeconds;

    protected override void Enter(Node choice)
    {
        var home = choice.LocalPosition;
        choice.LocalPosition -= new Vector3(0, SlideWay, 0);
        choice.MoveLocalTo(home, SlideSeconds);
        choice.ExFadeActive(true, SlideSeconds);
    }
}
