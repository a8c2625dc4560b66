namespace Tovana.Modules.Drives;

/// <summary>A sign that says its number when the child touches it while the car stands. The car drives on then, as anywhere on the road.</summary>
internal sealed class TalkingSign : Component, IPointerDown, IPointerUp, IOpenFor
{
    /// <summary>A car that only just rolls stands for whoever looks at it.</summary>
    private const float Still = 60;

    private static readonly Vector2 s_size = new(400, 290), s_middle = new(0, 375);

    public DriveStage stage = null!;

    /// <summary>There is none before the stage has begun.</summary>
    private DriveTouch? Road => stage.Node.Find<DriveTouch>();

    public bool IsOpenFor(PointerTargetKind kind) => Road?.IsOpenFor(kind) == true;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Road is not { } road)
            return;
        // While the car has to wait, its sign is being read anyway.
        if (Node.Get<RoadSign>() is { IsHidden: false } sign && road.car.IsFree && MathF.Abs(road.car.Speed) <= Still && Interact.Above(Node) is { CanInteractAndNotInteracting: true })
            stage.Say(sign);
        road.OnPointerDown(pointer);
    }

    public void OnPointerUp(PointerEvent pointer) => Road?.OnPointerUp(pointer);

    protected override void OnCreate() => Node.Area(s_size, s_middle);
}
