/*
 * Lets the child tap the trumpet until three blows are counted. A tap runs Blow, which raises
 * _count and sets _busyUntil; CanBlow and StartDirection read both, to refuse taps during a blow
 * and to tell when the task is done.
 */
namespace Tovana.Contents.Exp.E0161;

/// <summary>The trumpet: it is blown three times.</summary>
public sealed class E0161_1_Direction_2 : E0161_1_DirectionBase
{
    private const int Blows = 3;
    private const float BlowSeconds = 1.7f, HeardAfter = 0.5f;

    public ParticleSystem trumpetEffect = null!;

    private double _busyUntil;
    private int _count;

    public override string Task => E0161_SoundKey.bi_3;
    public override string Comment => E0161_SoundKey.green_02;
    public override float SeenAlone => 0.5f;
    public override float Rest => 0.5f;
    public override bool IsBegun => _count > 0;

    private bool CanBlow => Gate.CanInteract && _count < Blows && Game.Clock.Time >= _busyUntil;

    /// <summary>
    /// The count alone is not enough: it reaches 3 as the last blow starts, and that one still
    /// needs its 1.7 seconds.
    /// </summary>
    public override Task StartDirection(CancellationToken token) => Wait.Until(() => _count == Blows && Game.Clock.Time >= _busyUntil, token);

    public override IEnumerable<Move> NextMoves() => CanBlow ? [new Move.Tap(Node)] : [];

    protected override void OnCreate()
    {
        var touch = Node.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => CanBlow;
        touch.OnClick += (_, _) => Blow().Forget();
    }

    /// <summary>
    /// Count and busy time are set before the first await, so a second quick tap is already
    /// refused.
    /// </summary>
    private async Task Blow()
    {
        Gate.ClickInteraction();
        SoundLoader.StopNarration();
        (_count, _busyUntil) = (_count + 1, Game.Clock.Time + BlowSeconds);
        SoundLoader.PlaySfxFromKey(E0161_SoundKey.trumpet);
        Node.PunchScale(0.2f, 0.8f);
        await Wait.Seconds(HeardAfter, Lifetime.Token);
        // Plays for 1.7 - 0.5 = 1.2 seconds and so ends with the busy time.
        trumpetEffect.PlayOnce(Node.Position + new Vector3(-120, 90, 0), BlowSeconds - HeardAfter);
        // He gives a start, and doesn't open his eyes.
        bearAnim.Node.PunchScale(0.14f, 0.8f);
    }
}
