namespace Tovana.Contents.Coding.C0561;

/// <summary>The child shows crystals to a fairy. She fetches them one after the other; nobody is refused.</summary>
public sealed class C0561Stage : GuidedPlayStage
{
    private const float SecondsToTapOn = 0.4f;

    private static readonly string[] s_busySoundKeys = [C0561_SoundKey.C0561GuideBusy1St, C0561_SoundKey.C0561GuideBusy2Nd, C0561_SoundKey.C0561GuideBusy3Rd, C0561_SoundKey.C0561GuideBusy4Th];

    /// <summary>The key of what the fairy says before she flies away.</summary>
    public string clear = "";

    /// <summary>Looks on from below the chart.</summary>
    public SkeletonRenderer mini = null!;

    public ParticleSystem glitter = null!;

    private Task _work = Task.CompletedTask;
    private int _waiting;
    private bool _alreadyBusySoundPlayed;
    private CancellationTokenSource? _wayHome;

    private C0561GuideObject Fairy => (C0561GuideObject)Guide;

    protected override async Task Vanish(VisualTargetObject thing, Vector3 cell)
    {
        SoundLoader.PlaySfxFromKey(C0561_SoundKey.C0561OrbShine);
        glitter.PlayOnce(thing.Node.Position);
        thing.Node.Pulse(1.25f);
        // On her way home she has time.
        if (_waiting++ > 0)
            AskToWait().Forget();
        await (_work = Fetch(_work, (Crystal)thing, cell));
        if (--_waiting > 0 || !Interact!.CanInteract)
            return;
        _wayHome = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        Fairy.GoHome(_wayHome.Token).Forget();
    }

    protected override async Task Leave()
    {
        if (IsLastStage)
            Fairy.SignHeart();
        mini.State.PlayOnce("curious");
        Fairy.figure.State.PlayOnce("greeting");
        await Say(clear);
        await base.Leave();
    }

    /// <summary>Says once that she is busy. The crystals are counted first, so whoever taps on at once hears it after the last one.</summary>
    private async Task AskToWait()
    {
        await Wait.While(static () => SoundManager.Instance.IsPlayingNar, Visit);
        await Pause(SecondsToTapOn);
        if (_alreadyBusySoundPlayed || _waiting < 2 || SoundManager.Instance.IsPlayingNar)
            return;
        _alreadyBusySoundPlayed = true;
        SoundLoader.PlayFromKey(Game.Random.Pick(s_busySoundKeys));
    }

    /// <summary>Whoever taps while she flies home needn't wait until she is there.</summary>
    private async Task Fetch(Task before, Crystal crystal, Vector3 cell)
    {
        await before;
        _wayHome?.Cancel();
        await Fairy.Harvest(crystal, Visit);
        glitter.PlayOnce(crystal.Node.Position);
        mini.State.Set(0, "surprise", loop: true);
        await Fairy.Carry(crystal.Node, cell, Visit);
        mini.State.Set(0, "idle", loop: true);
    }
}
