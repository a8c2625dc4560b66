/*
 * Waits for one tap on the honey, then plays a fixed scene in which the pot jumps to papa bear and
 * he eats. The tap only sets _isServed; StartDirection waits for that flag and runs the rest.
 */
namespace Tovana.Contents.Exp.E0161;

/// <summary>The honey: it comes near papa bear's nose.</summary>
public sealed class E0161_1_Direction_3 : E0161_1_DirectionBase
{
    private bool _isServed;

    public override string Task => E0161_SoundKey.bi_4;
    public override string Comment => E0161_SoundKey.green_04;
    public override float SeenAlone => 1;
    public override bool GoesOn => true;

    private bool CanServe => Gate.CanInteract && !_isServed;

    public override async Task StartDirection(CancellationToken token)
    {
        await Wait.Until(() => _isServed, token);
        // The child's part is over with the tap, so the turn closes here and not only after the
        // five seconds of eating.
        Node.FindAbove<StageBase>()!.CloseTurn();
        Node.JumpTo(bearAnim.Bounds.Center + new Vector2(70, 20), 120, 0.7f);
        // The jump isn't awaited; 1.1 seconds cover its 0.7 and a short rest.
        await Wait.Seconds(1.1f, token);
        SoundLoader.PlaySfxFromKey(E0161_SoundKey.honeydip);
        bearAnim.State.Set(0, "eat", loop: true);
        await Wait.Seconds(2.5f, token);
        SoundLoader.PlaySfxFromKey(E0161_SoundKey.slrup);
        await Wait.Seconds(1.5f, token);
    }

    public override IEnumerable<Move> NextMoves() => CanServe ? [new Move.Tap(Node)] : [];

    protected override void OnCreate()
    {
        var touch = Node.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => CanServe;
        touch.OnClick += (_, _) =>
        {
            Gate.ClickInteraction();
            SoundLoader.StopNarration();
            _isServed = true;
            SoundLoader.PlaySfxFromKey(E0161_SoundKey.maptile);
        };
    }
}
