namespace Tovana.Contents.Coding.C0561;

/// <summary>The child shows crystals to a fairy, who fetches one at a time. Until she has brought it to the chart, she asks the child to wait.</summary>
public sealed class C0561Stage : GuidedPlayStage
{
    private const float SecondsToSee = 1, SecondsToSet = 0.5f, LooksSeconds = 1;

    private static readonly string[] s_busySoundKeys = [C0561_SoundKey.C0561GuideBusy1St, C0561_SoundKey.C0561GuideBusy2Nd, C0561_SoundKey.C0561GuideBusy3Rd, C0561_SoundKey.C0561GuideBusy4Th];

    /// <summary>The key of what the fairy says before she flies away.</summary>
    public string clear = "";

    /// <summary>Looks on from below the chart.</summary>
    public SkeletonRenderer mini = null!;

    public ParticleSystem glitter = null!;

    private bool _isBusy, _alreadyBusySoundPlayed;
    private CancellationTokenSource? _wayHome;
    private Task _thanks = Task.CompletedTask;

    /// <summary>Whoever taps while she flies home needn't wait until she is there.</summary>
    protected override bool HasTime => !_isBusy;

    protected override float JoySeconds => 1;

    private C0561GuideObject Fairy => (C0561GuideObject)Guide;

    /// <summary>Once on each way is enough.</summary>
    protected override void AskToWait()
    {
        if (_alreadyBusySoundPlayed)
        {
            SoundLoader.PlaySfxFromKey(Chart_SoundKey.BoardTouched);
            return;
        }
        _alreadyBusySoundPlayed = true;
        SoundLoader.PlayFromKey(Game.Random.Pick(s_busySoundKeys));
    }

    protected override async Task Bring(VisualTargetObject thing, Kind kind, GraphBar bar, int cell)
    {
        (_isBusy, _alreadyBusySoundPlayed) = (true, false);
        _wayHome?.Cancel();
        // The chart may still be on its way.
        var place = chart.Node.ToLocal(bar.CellAt(cell));
        glitter.PlayOnce(thing.Node.Position);
        thing.Node.Pulse(1.25f);
        await Fairy.Harvest((Crystal)thing, Visit);
        glitter.PlayOnce(thing.Node.Position);
        SoundLoader.PlaySfxFromKey(Chart_SoundKey.ObjectToIcon);
        // The little one hides until the crystal is in its place.
        mini.State.Set(0, "disappear");
        await Pause(SecondsToSee);
        await Fairy.Carry(thing.Node, chart.Node.ToWorld(place), Visit);
        mini.State.PlayOnce("appear");
        await Pause(SecondsToSet);
        thing.Node.IsSwitchedOn = false;
        bar.Take(cell);
        GoHome().Forget();
    }

    /// <summary>She puts the crystal into its place first. Whoever taps while she flies home needn't wait until she is there.</summary>
    private async Task GoHome()
    {
        await Pause(SecondsToSet);
        _isBusy = false;
        if (!Interact!.CanInteract)
            return;
        _wayHome = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        await Fairy.GoHome(_wayHome.Token);
    }

    protected override async Task Thank()
    {
        await Pause(LooksSeconds);
        if (IsLastStage)
        {
            await Say(C0561_SoundKey.NarLectureClear);
            await Pause(LooksSeconds);
            Fairy.SignHeart();
        }
        mini.State.PlayOnce("curious");
        _thanks = Say(clear);
        if (IsLastStage)
        {
            Fairy.figure.State.PlayOnce("greeting");
            await _thanks;
        }
        await base.Thank();
    }

    /// <summary>She flies away while she still speaks.</summary>
    protected override async Task Leave()
    {
        await base.Leave();
        await _thanks;
    }
}
