namespace Tovana.Modules.OpenWorld;

/// <summary>
/// Somebody's speech bubble with a thing that has its bed. Touched, it leads the view to that bed. A touch of its owner lets it go, and the next one brings it back.
/// </summary>
public sealed class PabboOpenWorldHintBalloon : ClickableObject
{
    private const float ShowSeconds = 1, PopSeconds = 0.5f;

    /// <summary>The number of the thing, and of its bed.</summary>
    public int item;

    public PlavoPlacementObject character = null!;

    /// <summary>Told at a touch when there is no bed for it.</summary>
    public event Action? Hint;

    public override bool CanClick(PointerEvent pointer) => Interact.Above(Node) is { CanInteractAndNotInteracting: true } && base.CanClick(pointer);

    protected override void OnStart()
    {
        base.OnStart();
        character.Tapped += _ => ComeOrGo();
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

    private void ComeOrGo()
    {
        Enabled = !Enabled;
        SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.mm401_01_pickup);
        Node.ScaleTo(Enabled ? 1 : 0, PopSeconds);
    }
}
