namespace Tovana.Contents.Logic.LM407;

/// <summary>A hand draws the secret line of a lock, and it vanishes. The child draws it from memory, and Santa brings his present.</summary>
public sealed class LM407_Stage : KrunetBaseStage, IShowsOnCard
{
    private const float FailSeconds = 1, MomentSeconds = 0.5f, CornerSeconds = 1.5f;

    public LM407_House currentHouse = null!;
    public DotBoard dots = null!;

    /// <summary>The dots in the order in which the line goes through them.</summary>
    public int[] way = [];

    /// <summary>What is said before the line is shown, when the child shall draw it, and when the door opens.</summary>
    public string look = "", question = "", told = "";

    private (int From, int To) _wrong;
    private int _done, _rests;
    private bool _isOnTheWay;

    Node? IShowsOnCard.OnCard => currentHouse.doorLockPanel;

    private (int From, int To) Next => _done + 1 < way.Length ? (way[_done], way[_done + 1]) : (-1, -1);

    private LM407_ShareData Round => (LM407_ShareData)shareData!;

    protected override void Init()
    {
        base.Init();
        dots.Joins = (from, to) => (from, to) == Next;
        dots.MayGoBack = false;
        dots.Shown += static _ => SoundPlay(LM407_SoundKey.dotConnect);
        dots.Touched += static () => SoundPlay(LM407_SoundKey.touch);
        dots.Joined += (_, _) => Join();
        dots.Missed += (from, to) =>
        {
            // The line is behind these dots: nothing begins there any more.
            if (way.Take(_done).Contains(from))
            {
                LeadOn(_done).Forget();
                return;
            }
            // What was right before isn't praised any more when the finger is lifted.
            (_wrong, _isOnTheWay) = ((from, to), false);
            Judge(isRight: false);
        };
    }

    protected override async Task Run()
    {
        if (currentHouse != Round.houseList[0])
            await Round.WalkTo(currentHouse, Visit);
        await Task.WhenAll(Round.ZoomIn(currentHouse, Visit), Say(look));
        await Ask();
    }

    protected override async Task SuccessOnCoroution()
    {
        // The lock opens when the finger lets go of it.
        await Wait.While(() => Interact is { IsInteracting: true }, Visit);
        CloseTurn();
        // Whoever is right now needs no reason any more.
        SoundLoader.StopNarration();
        SoundPlay(LM407_SoundKey.answerOn);
        await Round.ZoomOut(currentHouse, Visit);
        await Pause(MomentSeconds);
        dots.Node.IsSwitchedOn = false;
        currentHouse.Unlock();
        await Task.WhenAll(Round.Deliver(currentHouse, LM407_SoundKey.stageClear, isGlad: true, Visit), Say(told));
        if (IsLastStage)
        {
            Round.santaSpine.State.Set(0, "clear", loop: true);
            await Say(LM407_SoundKey.narr_end);
        }
        StageClear();
    }

    protected override async Task FailOnCoroution()
    {
        await base.FailOnCoroution();
        SoundPlay(LM407_SoundKey.fail);
        dots.Blame(_wrong.From, _wrong.To, alsoDots: true);
        var reason = SayWhy(Reason());
        await Pause(FailSeconds);
        dots.Clear();
        (_done, _isOnTheWay) = (0, false);
        if (!FailRestartCheck())
        {
            GiveTurn();
            return;
        }
        await reason;
        await Say(LM407_SoundKey.narr_again);
        await Ask();
    }

    /// <summary>Whoever lifts the finger on the way hears that this part is right.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!_isOnTheWay || !Game.Input.WentUp())
            return;
        _isOnTheWay = false;
        SoundPlay(LM407_SoundKey.success);
        LeadOn(_done).Forget();
    }

    /// <summary>Whoever rests at a corner may think that this was all.</summary>
    private async Task LeadOn(int done)
    {
        // Whoever has touched the dots since then is led on from there.
        var rest = ++_rests;
        await Pause(CornerSeconds);
        if ((_done, _rests) == (done, rest) && Interact is { CanInteractAndNotInteracting: true })
            AskAgain();
    }

    protected override bool IsBegun => _done > 0;

    protected override Task RepeatTask(CancellationToken token) => Remind(question, token);

    /// <summary>Between two dots and back, so that one doesn't see where the line begins. Once it has begun, it only goes on.</summary>
    protected override async Task ShowWay(CancellationToken token)
    {
        var (from, to) = Next;
        // The finger may still lie on the last dot.
        if (from < 0)
            return;
        var hand = shareData!.HandGuide!;
        hand.Stop();
        if (IsBegun)
        {
            await hand.ShowAt(dots.Places[from]).PressDown().Move(dots.Places[to], MomentSeconds).PressUp().Delay(MomentSeconds).Hide().SequenceToUniTask(token);
            return;
        }
        var (one, other) = (dots.Places[int.Min(from, to)], dots.Places[int.Max(from, to)]);
        await hand.ShowAt(one).PressDown().Move(other, MomentSeconds).Delay(FailSeconds).Move(one, MomentSeconds).PressUp().Delay(MomentSeconds).Hide().SequenceToUniTask(token);
    }

    private async Task Ask()
    {
        await dots.Show(shareData!.HandGuide!, way, Visit);
        // One sees that the line is gone.
        await Pause(MomentSeconds);
        GiveTask(question);
    }

    /// <summary>The red line is seen first.</summary>
    private async Task SayWhy(string reason)
    {
        await Pause(MomentSeconds);
        await Say(reason);
    }

    private void Join()
    {
        _done++;
        SoundPlay(LM407_SoundKey.dotConnect);
        _isOnTheWay = _done + 1 < way.Length;
        if (_isOnTheWay)
            return;
        dots.LetGo();
        Judge(isRight: true);
    }

    private string Reason()
    {
        if (_done > 0)
            return LM407_SoundKey.fail_way;
        // The whole line may also be drawn from its end.
        if (_wrong == (Next.To, Next.From) || _wrong == (way[^1], way[^2]))
            return LM407_SoundKey.fail_back;
        return _wrong.From != Next.From ? LM407_SoundKey.fail_start : LM407_SoundKey.fail_way;
    }
}
