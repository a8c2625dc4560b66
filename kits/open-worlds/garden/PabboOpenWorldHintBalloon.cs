namespace Tovana.Modules.OpenWorld;

/// <summary>
/// Somebody's speech bubble with a thing that has its bed. Touched, it leads the view to that bed. It goes when its owner is touched.
/// </summary>
public sealed class PabboOpenWorldHintBalloon : ClickableObject
{
    private const float ShowSeconds = 1, AwaySeconds = 0.5f;

    /// <summary>The number of the thing, and of its bed.</summary>
    public int item;

    public PlavoPlacementObject character = null!;

    /// <summary>Told at a touch when there is no bed for it.</summary>
    public event Action? Hint;

    public override bool CanClick(PointerEvent pointer) => Interact.Above(Node) is { CanInteractAndNotInteracting: true } && base.CanClick(pointer);

    protected override void OnStart()
    {
        base.OnStart();
        character.Tapped += _ => Release();
    }

    protected override void OnClickContents(PointerEvent pointer)
    {
        Interact.Above(Node)?.ClickInteraction();
        Node.Pulse();
        if (Game.Scenes.FindAll<PabboOpenWorldPlatform>().FirstOrDefault(bed => bed.platformConnrectIndex == item) is not { } bed)
        {
            Hint?.Invoke();
            return;
        }
        SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.mn442_12_pop_02);
        var view = Node.FindAbove<PlavoOpenWorldShareData>()!.cameraScroller;
        view.ScrollTo(view.CalculationNormalizedPosition(bed.Node.Position.X), ShowSeconds);
    }

    private void Release()
    {
        if (!IsAlive || !Enabled)
            return;
        Enabled = false;
        SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.mm401_01_pickup);
        Node.ScaleTo(0, AwaySeconds).OnComplete(Node.Destroy);
    }
}
