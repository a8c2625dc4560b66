namespace Tovana.Contents.Social.SE405;

/// <summary>One heap less: the child chooses it, tidies it up, and gets a high five. Under the last one lies the teddy.</summary>
public sealed class SE405_Lobby : GameRound<SE405_ShareData>, IKnowsNextMoves
{
    private const float TeddyInHand = 130, CallSeconds = 0.2f, LookSeconds = 1, SecondsToRaiseHand = 5, SecondsUntilHand = 2;

    private static readonly string[] s_wing = ["armR", "handR"];

    private SE405_Play? _currPlay;

    /// <summary>The keys of what is said before the question, if anything, and of the question itself.</summary>
    public string opening = "", question = "";

    /// <summary>How late it is when this heap is gone, from 0 for day to 1 for evening.</summary>
    public float dusk;

    public FilmButton charHand = null!;
    public ParticleSystem clearEffect = null!, high5Effect = null!, high5LoopEffect = null!;

    // Which heap comes next is the child's choice: all of them swell for whoever waits.
    protected override bool RepeatsExample => _currPlay is not null;

    protected override IEnumerable<Node> Choices => _currPlay is null ? manager.Heaps.Select(static play => play.Node) : base.Choices;

    protected override bool CountsSlips => true;

    private SkeletonRenderer Friend => manager.mini;

    private bool IsLastHeap => !manager.Heaps.Any(play => play != _currPlay);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        _currPlay is null && Interact is { CanInteract: true } ? manager.Heaps.Select(static play => new Move.Tap(play.Node)) : [];

    protected override async Task Play()
    {
        var play = await Choose();
        await TidyUp(play);
        await Praise(play);
        await HighFive();
        await manager.StandBack(dusk);
    }

    private async Task<SE405_Play> Choose()
    {
        SE405_Play[] heaps = [.. manager.Heaps];
        foreach (var play in heaps)
            play.Chosen = () =>
            {
                SoundLoader.PlaySfxFromKey(SE405_SoundKey.c0562_outro_2);
                _currPlay = play;
            };
        if (opening.Length > 0)
        {
            await Explain(opening, [.. heaps.Select(static play => play.Node)]);
            foreach (var play in heaps)
            {
                SoundLoader.PlaySfxFromKey(SE405_SoundKey.mo523_01_smalldrop);
                play.Node.Pulse();
                await Pause(CallSeconds);
            }
            await Pause(2 * CallSeconds);
        }
        else
        {
            await Pause(LookSeconds);
        }
        GiveTask(question);
        await Wait.Until(() => _currPlay is not null, Visit);
        CloseTurn();
        foreach (var play in heaps)
            play.Chosen = null;
        Friend.Feel(Mood.Calm);
        return _currPlay!;
    }

    private async Task TidyUp(SE405_Play play)
    {
        play.IsOpen = true;
        shareData?.HandGuide?.PressSound = SE405_SoundKey.mo523_03_dragtouch;
        foreach (var item in play.items)
            item.Dropped += Judge;
        if (IsLastHeap)
            play.LastTaken += place =>
            {
                manager.teddy.Node.Position = place;
                manager.teddy.Node.IsSwitchedOn = true;
            };
        await Task.WhenAll(manager.GoTo(play.middle), manager.Walk(play.friendAt));
        // Whoever knows already what to do needn't hear it out.
        Explain(play.task, play.told).Forget();
        OpenTurn(play.task);
        // The first time the hand shows soon how it is done.
        if (IsFirstStage)
            ShowHand().Forget();
        await Wait.Until(() => play.IsTidy, Visit);
        CloseTurn();
        play.IsOpen = false;
        shareData?.HandGuide?.PressSound = "";
    }

    /// <summary>Whoever has begun by then needs no hand.</summary>
    private async Task ShowHand()
    {
        await Pause(SecondsUntilHand);
        if (StageResult is { tryCount.Value: 0 } && Interact is { CanInteractAndNotInteracting: true })
            await ShowNextMove(Visit);
    }

    private void Judge(Drop drop)
    {
        SoundManager.Instance.StopNar();
        if (!drop.IsRight)
        {
            // Places of another heap take nothing now, but whoever brings something there hears what they are for.
            var other = manager.plays.FirstOrDefault(play => play != _currPlay && Array.Exists(play.slots, slot => slot.IsAt(drop.Piece.Node.Position)));
            MissAndHelp(SE405_SoundKey.ld401_03_fail, Friend, (drop.Place as SE405_Slot)?.wrong ?? other?.owner ?? "");
            return;
        }
        Hit();
        Arrive(drop.Piece.Node).Forget();
    }

    private async Task Arrive(Node thing)
    {
        await Pause(SE405_Item.FlightSeconds);
        SoundLoader.PlaySfxFromKey(SE405_SoundKey.ld409_03_success_02);
        clearEffect.PlayOnce(thing.Position);
        Friend.State.PlayOnce("correct");
    }

    private async Task Praise(SE405_Play play)
    {
        await Pause(SE405_Item.FlightSeconds + 0.4f);
        if (IsLastHeap)
        {
            await FindTeddy();
            return;
        }
        Friend.State.PlayOnce("clear");
        await Say(play.praise);
        await Say(SE405_SoundKey.kr_se405_mn_04);
    }

    private async Task FindTeddy()
    {
        Friend.State.PlayOnce("surprise");
        SoundLoader.PlaySfxFromKey(SE405_SoundKey.found);
        await manager.Walk(manager.BesideTeddy);
        manager.teddy.Node.IsSwitchedOn = false;
        Friend.Hold(manager.teddy.Sprite!.Picture, TeddyInHand);
        Friend.Feel(Mood.Glad);
        await Say(SE405_SoundKey.teddy);
    }

    /// <summary>Whoever remembers the first time needn't be asked.</summary>
    private async Task PressUnasked()
    {
        var press = charHand.Press(Visit, SE405_SoundKey.kr_se405_mn_13);
        await Task.WhenAny(press, Pause(SecondsToRaiseHand));
        if (!press.IsCompleted)
        {
            GiveTask(SE405_SoundKey.kr_se405_mn_13);
            NoReactionGuide?.SetInterval(Hesitation.Short);
        }
        await press;
    }

    private async Task HighFive()
    {
        await manager.GoToFriend();
        Friend.State.PlayOnce("greeting");
        // The wing takes the place of his own.
        Slot[] wing = [.. s_wing.Select(name => Friend.Skeleton.FindSlot(name)!)];
        Array.ForEach(wing, static part => part.Attachment = null);
        high5LoopEffect.Play();
        if (IsFirstStage)
        {
            // There is nothing to think about.
            NoReactionGuide?.SetInterval(Hesitation.Short);
            await charHand.Press(SE405_SoundKey.kr_se405_mn_13, Visit);
        }
        else
        {
            await PressUnasked();
        }
        high5LoopEffect.Stop();
        Array.ForEach(wing, static part => part.Undress());
        high5Effect.PlayOnce();
        var jump = Friend.State.PlayOnce("jump").Duration;
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(SE405_SoundKey.c0162_01_clap_02);
        await Pause(jump);
    }
}
