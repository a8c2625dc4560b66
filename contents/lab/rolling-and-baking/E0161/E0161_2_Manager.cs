namespace Tovana.Contents.Exp.E0161;

/// <summary>The child follows the path on the map, from papa bear to his house.</summary>
public sealed class E0161_2_Manager : FennikExpStage
{
    private static readonly string[] s_trapSounds = [E0161_SoundKey.mud, E0161_SoundKey.foot, E0161_SoundKey.snowdrop];

    private const float FurtherAway = 0.6f, FarAway = 0.72f, NearerSeconds = 1, ComeSeconds = 1.3f, LookSeconds = 4, BeforeWords = 1, AfterWords = 0.5f, JoySeconds = 0.5f;

    /// <summary>The whole map with its pins. The child sees it from further away, and comes nearer to find the way.</summary>
    public Node map = null!;
    public TraceInput traceInput = null!;

    /// <summary>Who explains the map.</summary>
    public SkeletonRenderer biAnim = null!;
    public Node[] pins = [];

    /// <summary>What one meets on the way, and after how much of it.</summary>
    public Node[] trapAnim = [];
    public float[] trapTriggerPer = [];

    /// <summary>Is seen at the house, when the way is found.</summary>
    public ParticleSystem clearEffect = null!;

    public FilmButton highfiveButton = null!;
    public ParticleSystem highfiveEffect = null!;
    public FennikLastTalk lastTalk = null!;

    private bool _isTraced;

    public E0161_2_Manager() => noReactionGuideInterval = Hesitation.Short;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E0161_SoundKey.BGM004);
        map.PopUp();
        foreach (var pin in pins)
            Exp_TweenAni.ObjectShowTween(pin);
        await Pause(ComeSeconds);
        SoundLoader.PlaySfxFromKey(E0161_SoundKey.bell);
        // One looks at it for a while before somebody explains it.
        await map.ScaleTo(new Vector3(FarAway), LookSeconds).Finished(Visit);
        Exp_TweenAni.ObjectShowTween(biAnim.Node);
        await Pause(BeforeWords);
        biAnim.State.PlayOnce("talk");
        await Explain(E0161_SoundKey.bi_9_1, pins);
        await Pause(AfterWords);
        await map.ScaleTo(new Vector3(1), NearerSeconds).Finished(Visit);
        traceInput.Node.IsSwitchedOn = true;
        traceInput.Node.ExSetAlpha(0);
        traceInput.Node.ExFadeTo(1, 0.5f);
        GiveTask(E0161_SoundKey.bi_9_2);
        ShowNextMove(Visit).Forget();
        await Wait.Until(() => _isTraced, Visit);
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(E0161_SoundKey.smalldown);
        pins[^1].Pulse(1.4f, 0.6f, 2);
        clearEffect.PlayOnce();
        await Pause(1.6f);
        expShare.SetNextStageProgress();
        await PlayVideo_1(HeavyPapa.KnowsTheWay);
        await WaitForPress(E0161_SoundKey.bi_6, highfiveButton, highfiveEffect, JoySeconds);
        await PlayVideo_1(HeavyPapa.NeedsWheels);
        await SayGoodbye(lastTalk, E0161_SoundKey.bi_10);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        map.LocalScale = new(FurtherAway);
        map.IsSwitchedOn = traceInput.Node.IsSwitchedOn = biAnim.Node.IsSwitchedOn = false;
        foreach (var thing in pins.Concat(trapAnim))
            thing.IsSwitchedOn = false;
        traceInput.Sing(E0161_SoundKey.marimba);
        foreach (var (i, trap) in trapAnim.Index())
            traceInput.OnReach(trapTriggerPer[i], () => Meet(trap, s_trapSounds[i]));
        traceInput.OnDownWrongArea += () => traceInput.Call(E0161_SoundKey.FromTheBall);
        traceInput.AsksToGoOn(this, OnNoReactionGuideStart);
        traceInput.OnLeftLine += static () => SoundLoader.PlayFromKeyIfNonePlaying(E0161_SoundKey.StayOnPath);
        traceInput.OnAllGeometryFinish += () => _isTraced = true;
    }

    private static void Meet(Node trap, string sound)
    {
        SoundLoader.PlaySfxFromKey(sound);
        Exp_TweenAni.ObjectShowTween(trap);
    }
}
