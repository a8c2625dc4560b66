namespace Tovana.Contents.Logic.LS608;

/// <summary>Hats on discs turn and turn back. The child finds the one that was the right way up meanwhile, and Vezo puts it on.</summary>
public sealed class LS608Stage : RequestStage
{
    private const float WalkLength = 560, TurnSeconds = 0.5f, SeeSeconds = 0.5f, WrongSeconds = 0.3f, BackSeconds = 0.1f, AnswerSeconds = 0.3f, FlightSeconds = 1, OthersSeconds = 0.3f, GiggleSeconds = 10, YawnAfter = 0.65f, SmileSeconds = 0.5f, DiscSeconds = 0.5f;

    /// <summary>How far all discs turn, in degrees.</summary>
    public float quizRotateAngle;

    /// <summary>The key of the question.</summary>
    public string taskKey = "";

    /// <summary>The key of why one that was the right way up is wrong, too.</summary>
    public string otherHat = "";

    /// <summary>The wanted hat.</summary>
    internal LS608Hat hat = null!;

    /// <summary>How Vezo waits, and what is heard of it.</summary>
    private static readonly Dictionary<string, string> s_moods = new() { ["curious"] = LS608_SoundKey.wonder, ["smile"] = LS608_SoundKey.giggle, ["idle"] = "" };

    private LS608Disc? _chosen;
    private double _gigglesFrom;

    protected override RequestSounds Sounds { get; } =
        new(LS608_SoundKey.bubble, LS608_SoundKey.card, LS608_SoundKey.fail, LS608_SoundKey.flight, LS608_SoundKey.success);

    protected override string WishTouched => LS608_SoundKey.inBubble;

    protected override Vector3 Goal => hero.Bone("head").Position + new Vector3(0, 150 * hero.Node.LocalScale.Y, 0);

    private UlviSpinePlayer Player => Node.GetOrAdd<UlviSpinePlayer>();

    private IEnumerable<LS608Disc> Discs => choices.Select(static choice => choice.Get<LS608Disc>()!);

    protected override void OnCreate()
    {
        putsBack = true;
        base.OnCreate();
        hero.Node.LocalPosition -= new Vector3(WalkLength, 0, 0);
    }

    protected override async Task Come()
    {
        await hero.GoBy(WalkLength, Gait.Run, LS608_SoundKey.walk, Visit);
        await base.Come();
    }

    protected override async Task Offer()
    {
        await SoundLoader.Quiet(Visit);
        await Task.WhenAll(Say(LS608_SoundKey.watch), LookOut());
        await TurnAll(Visit);
        await Pause(SeeSeconds);
        BeginTask(taskKey);
        _gigglesFrom = Game.Clock.Time + GiggleSeconds;
        WaitOn();
    }

    protected override void Enter(Node choice) => choice.PopUp(DiscSeconds);

    /// <summary>They come, and Vezo looks at them before they turn.</summary>
    private async Task LookOut()
    {
        await base.Offer();
        hero.State.Set(0, "curious", loop: true);
        await Pause(SeeSeconds);
    }

    /// <summary>Whoever waits sees them turn again.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await base.OnNoReactionGuideStart(token);
        // The hand also ends when the child acts, and then nothing turns.
        await Wait.NextFrame(token);
        await TurnAgain(token);
    }

    protected override async Task Wrong(Node choice)
    {
        // The reason is heard while it is seen.
        var turned = (choice.Get<LS608Disc>()!.angle + quizRotateAngle) % 360;
        Say(turned switch
        {
            0 => otherHat,
            180 => LS608_SoundKey.upsideDown,
            _ => LS608_SoundKey.onSide,
        }).Forget();
        var disc = await Try(choice);
        await Pause(SeeSeconds);
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        choice.SayNo();
        // Nobody is laughed at.
        _gigglesFrom = Game.Clock.Time + GiggleSeconds;
        Player.React(hero, "wrong", WaitOn).Forget();
        await Pause(WrongSeconds);
        disc.Turn(0, BackSeconds);
        await Pause(BackSeconds);
        _chosen = null;
        if (turned != 0)
            Remember().Forget();
    }

    protected override async Task Bring(Node choice)
    {
        var worn = (await Try(choice)).hat;
        Burst(choice);
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        await Pause(SeeSeconds);
        HideOthers(choice, OthersSeconds);
        await Pause(OthersSeconds);
        bubble?.ExFadeActive(false, TurnSeconds);
        SoundLoader.PlaySfxFromKey(Sounds.Flight);
        worn.JumpTo(Goal, 200, FlightSeconds);
        await Pause(FlightSeconds);
        SoundLoader.PlaySfxFromKey(LS608_SoundKey.touch);
        worn.IsSwitchedOn = false;
        hero.Wear(hat.Picture, hat.Width);
    }

    protected override async Task Leave()
    {
        if (!IsLastStage)
            return;
        hero.State.Set(0, "clear", loop: true);
        await Say(LS608_SoundKey.end);
        await Pause(YawnAfter);
        hero.State.PlayOnce("yawn", then: "smile");
        await Pause(SoundLoader.PlaySfxFromKey(LS608_SoundKey.yawn) + SmileSeconds);
    }

    /// <summary>Vezo waits with the child in one mood and another, and wonders or giggles now and then, but never into what is said.</summary>
    private void WaitOn() => Player.PlayIdleLoop(hero, [.. s_moods.Keys], 0.1f, 0.4f, neverShowRelay: true, mood =>
    {
        if (s_moods[mood].Length == 0 || Game.Clock.Time < _gigglesFrom || SoundManager.Instance.IsPlayingNar)
            return;
        _gigglesFrom = Game.Clock.Time + GiggleSeconds;
        SoundLoader.PlaySfxFromKey(s_moods[mood]);
    });

    /// <summary>One disc turns by itself, so that the child sees how its hat is then.</summary>
    private async Task<LS608Disc> Try(Node choice)
    {
        _chosen = choice.Get<LS608Disc>()!;
        Act("surprise");
        SoundLoader.PlaySfxFromKey(LS608_SoundKey.turn);
        _chosen.Turn(quizRotateAngle, AnswerSeconds);
        await Pause(AnswerSeconds);
        return _chosen;
    }

    /// <summary>Whoever has forgotten how they turned sees it again, and may choose meanwhile.</summary>
    private async Task Remember()
    {
        // The child's turn goes on first.
        await Wait.NextFrame(Visit);
        NoReactionGuide?.ShowNow(TurnAgain);
    }

    private async Task TurnAgain(CancellationToken token)
    {
        try
        {
            await TurnAll(token);
        }
        catch (OperationCanceledException) when (!Visit.IsCancellationRequested)
        {
            // Whoever acts meanwhile chooses among discs that stand as before.
            Turn(0);
        }
    }

    /// <summary>All turn, and back. A child who acts meanwhile isn't held up.</summary>
    private async Task TurnAll(CancellationToken token)
    {
        Turn(quizRotateAngle);
        await Wait.Seconds(TurnSeconds + SeeSeconds, token);
        Turn(0);
        await Wait.Seconds(TurnSeconds, token);
    }

    private void Turn(float degrees)
    {
        SoundLoader.PlaySfxFromKey(LS608_SoundKey.turn);
        foreach (var disc in Discs.Where(disc => disc != _chosen))
            disc.Turn(degrees, TurnSeconds);
    }
}
