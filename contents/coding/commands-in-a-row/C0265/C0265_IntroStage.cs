namespace Tovana.Contents.Coding.C0265;

/// <summary>The telephone rings: somebody has a party, and orders cakes.</summary>
public sealed class C0265_IntroStage : StageBase, IKnowsNextMoves
{
    /// <summary>The cook.</summary>
    public SkeletonRenderer introAni = null!;

    public Node phone = null!;

    private bool _isTaken;

    public C0265_IntroStage() => hasStar = false;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(phone)] : [];

    protected override async Task Run()
    {
        await Pause(0.5f);
        introAni.State.Set(0, "surprise");
        introAni.State.Add(0, "idle", loop: true);
        phone.ShakePlace(new Vector2(14), 1);
        await Pause(SoundLoader.PlayFromKey(C0265_SoundKey.e0263_12_dingdong) - 0.5f);
        await Say(C0265_SoundKey.Phone);
        OpenTurn();
        await Wait.Until(() => _isTaken, Visit);
        CloseTurn();
        phone.Pulse(1.15f);
        await Say(C0265_SoundKey.IntroAlram);
        introAni.State.Set(0, "talk", loop: true);
        await Say(C0265_SoundKey.NarIntro);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        phone.Area(new(260));
        WhenTapped(phone, () => _isTaken = true);
    }
}
