namespace Tovana.Contents.Logic.LM401;

/// <summary>Somebody walks to the lift and goes in. The child recalls who it was, and the door opens on a dance.</summary>
public sealed class LM401_Stage : RecallStage
{
    private const float WalkSeconds = 2.2f, BellAfter = 1.5f, GreetAfter = 0.5f, SwellSeconds = 0.5f, FadeSeconds = 1, MusicSeconds = 0.5f, DanceSeconds = 1.5f;

    public Doorway door = null!;

    /// <summary>Who takes the lift.</summary>
    public SkeletonRenderer currentSpineAnim = null!;

    /// <summary>Where somebody waits for the door to open.</summary>
    public Vector2 threshold;

    /// <summary>What is said as the lift comes, in it, and when the door opens again.</summary>
    public string look = "", greet = "", told = "";

    private Vector2 _start;
    private ParticleSystem _chaSuccess = null!;

    protected override RecallSounds Sounds { get; } = new(LM401_SoundKey.choiseIconAcitveOn, LM401_SoundKey.fail, LM401_SoundKey.success);

    protected override float SecondsAfterMistake => 1;

    protected override bool IsOnlyTold => true;

    protected override void Init()
    {
        base.Init();
        _start = currentSpineAnim.Node.LocalPosition.AsVector2();
        _chaSuccess = Node.Effect(Particles.Notes);
    }

    protected override async Task Show(bool isAgain)
    {
        if (isAgain)
            await ComeBack();
        currentSpineAnim.State.Set(0, "walk_back", loop: true);
        SoundPlayDelay(BellAfter, LM401_SoundKey.elevatorbell);
        await currentSpineAnim.Node.MoveLocalTo(threshold, WalkSeconds).Ease(Ease.Linear).Finished(Visit).Heard(LM401_SoundKey.walking);
        currentSpineAnim.State.Set(0, "back", loop: true);
        var words = Say(look);
        await Slide(isOpen: true);
        await Task.WhenAll(door.Enter(currentSpineAnim).Heard(LM401_SoundKey.walking), words);
        currentSpineAnim.State.PlayOnce("greeting");
        await Pause(GreetAfter);
        await Say(greet);
        await Slide(isOpen: false);
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        choice.Node.Pulse(length: SwellSeconds);
        await Pause(SwellSeconds);
        QuizItemObjAllActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        await Slide(isOpen: true);
        SoundLoader.PlayBgm(LM401_SoundKey.success_dance, MusicSeconds);
        _chaSuccess.PlayOnce(door.Node.Position + new Vector3(0, 300, 0));
        currentSpineAnim.State.Set(0, "dance", loop: true);
        await Say(told);
        await Pause(DanceSeconds);
        // Nobody wants to end the last dance.
        if (IsLastStage)
            return;
        await Slide(isOpen: false);
        SoundLoader.PlayBgm(LM401_SoundKey.BGM003, MusicSeconds);
    }

    /// <summary>Whoever is in the lift gets out, to get in once more.</summary>
    private async Task ComeBack()
    {
        await Slide(isOpen: true);
        await door.Leave(currentSpineAnim, _start).Heard(LM401_SoundKey.walking);
        await Slide(isOpen: false);
    }

    private Task Slide(bool isOpen)
    {
        SoundPlay(LM401_SoundKey.slidedoor);
        return isOpen ? door.Open() : door.Close();
    }
}
