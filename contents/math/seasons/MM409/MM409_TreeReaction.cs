namespace Tovana.Contents.Math.MM409;

/// <summary>A tree that lets leaves fall when it is tapped.</summary>
public sealed class MM409_TreeReaction : ClickableObject
{
    private const float ShakeSeconds = 1, Shakes = 4;

    public ParticleSystem leaves = null!;

    private double _shakesUntil;

    /// <summary>Told of each time.</summary>
    public event Action? Reaction;

    public override bool CanClick(PointerEvent pointer) => Interact.Above(Node) is { CanInteractAndNotInteracting: true } && base.CanClick(pointer);

    protected override void OnCreate() => Node.Add<PabboAnimateSwing>(static swing => (swing.fAngle, swing.fSpeed, swing.Range) = (3, Shakes / ShakeSeconds, new(Shakes)));

    protected override void OnClickContents(PointerEvent pointer)
    {
        Interact.Above(Node)?.ClickInteraction();
        if (Game.Clock.Time < _shakesUntil)
            return;
        _shakesUntil = Game.Clock.Time + ShakeSeconds;
        Node.Get<PabboAnimateSwing>()!.ON();
        SoundLoader.PlaySfxFromKey(MM409_SoundKey.mm402_02_object);
        leaves.PlayOnce();
        Reaction?.Invoke();
    }
}
