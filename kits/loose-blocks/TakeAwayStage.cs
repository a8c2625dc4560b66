namespace Tovana.Modules.LooseBlocks;

/// <summary>
/// The child touches a ten, which falls apart, and carries some of its blocks into a box. When the box has gone, the others close up, and
/// the sum is read.
/// </summary>
public abstract class TakeAwayStage : StageBase, IKnowsNextMoves
{
    private const int Ten = 10, TakenPart = 2, ResultPart = 4;
    private const float Swelling = 1.16f, SizeInHand = 1.3f, CloseUpSeconds = 1.2f, WholeSeconds = 1, SolvedSeconds = 1.5f;

    public TakeAwayRound round = null!;
    public Blocks blocks = null!;
    public BlockBox box = null!;
    public Formula formula = null!;
    public SkeletonRenderer friend = null!;
    public ParticleSystem stepParticle = null!, clearParticle = null!;

    private Node[] _loose = [];

    /// <summary>A block beside the box is no wrong number: whoever doesn't reach it needs to see the way.</summary>
    protected TakeAwayStage() => firstHelp = 3;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract && blocks.Rods is [var ten] ? [new Move.Tap(ten)] : [];

    protected override string AskedSum => formula.Seen;

    protected override bool CountsSlips => true;

    protected override float SecondsUntilBack => 0.5f;

    protected override async Task Run()
    {
        _loose = [.. blocks.Ones];
        WhenTapped(blocks.Rods[0], () => BreakTen().Forget());
        BrightEdge.Add(blocks.Rods[0]);
        foreach (var one in _loose)
        {
            one.Area(new(blocks.Size));
            WhenTapped(one, () => Decline(one));
        }
        ShowCounts(round.Whole);
        await Greet();
        AskToTouch();
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        // As long as the long one hasn't fallen apart.
        foreach (var ten in blocks.Rods)
            ten.Pulse(1.1f, 0.5f, 2);
        return base.OnNoReactionGuideStart(token);
    }

    /// <summary>Where the sum says how many are taken.</summary>
    protected Node TakenNumber => formula.Parts[TakenPart];

    /// <summary>What is said while the box leaves.</summary>
    protected abstract string GoneKey { get; }

    protected override void OnCreate() => formula.Ask(ResultPart);

    /// <summary>What is heard when the box is full.</summary>
    protected virtual string FullKey => TakeAway_SoundKey.d0262_04_smalldown;

    /// <summary>Whether the last block joins the others with their sound, too.</summary>
    protected virtual bool IsLastHeardTwice => false;

    /// <summary>Tells into what the ten has fallen.</summary>
    protected virtual Task TellParts() => Say(round.Broken);

    /// <summary>What is said before the friend has a wish.</summary>
    protected virtual Task Greet() => Task.CompletedTask;

    /// <summary>The friend tells its wish while the box comes, and the child hears what to touch.</summary>
    protected virtual void AskToTouch()
    {
        friend.State.PlayOnce("greeting");
        TellAndAsk(Bring(), () => Say(round.Wish), round.Touch, blocks.Rods[0]);
    }

    /// <summary>While the child hears how many blocks belong into the box, it sees that in the sum, and how they are carried.</summary>
    protected virtual Task ShowTaking(CancellationToken token)
    {
        TakenNumber.Pulse(1.2f);
        return ShowNextMove(token);
    }

    /// <summary>How long the box waits, and how long it takes to come.</summary>
    protected virtual (float Wait, float Rise) BoxSeconds => (0, 2);

    /// <summary>How long the ten trembles before it falls apart.</summary>
    protected virtual float TrembleSeconds => 0;

    /// <summary>How long the ten blocks are seen before the child is asked to take some, and the full box before it leaves: at least as long as something is said of them.</summary>
    protected virtual (float Broken, float Full) LookSeconds => (0, 0);

    /// <summary>Heard with the solved sum.</summary>
    protected virtual string SolvedKey => TakeAway_SoundKey.MO406_success_01;

    /// <summary>What the child does between the leaving of the box and the end.</summary>
    protected virtual Task AskForRest() => Task.CompletedTask;

    /// <summary>Tells how many blocks there are, or how many in each row, where that is written beside them; nothing while the child counts.</summary>
    protected virtual void ShowCounts(params ReadOnlySpan<int> rows)
    {
    }

    /// <summary>A block lies in the box now, and leaves with it.</summary>
    protected virtual void Keep(LoosePiece piece) => box.Keep(piece.Node);

    protected async Task Bring()
    {
        await Pause(BoxSeconds.Wait);
        SoundLoader.PlayFromKey(TakeAway_SoundKey.c0162_03_whoosh_01);
        await box.Rise(BoxSeconds.Rise);
    }

    /// <summary>These stay: whoever begins with them hears that they aren't enough, and later to take those on top. Whoever counts them later, touching each, is told nothing.</summary>
    private void Decline(Node one)
    {
        SoundLoader.PlayFromKey(TakeAway_SoundKey.mo503_03_touch);
        one.PunchTurn();
        if (box.Place.IsFree)
            SoundLoader.PlayFromKeyIfNonePlaying(blocks.Rods.Count > 0 ? TakeAway_SoundKey.TooFew : TakeAway_SoundKey.TheseStay);
    }

    private async Task BreakTen()
    {
        CloseTurn();
        ShowCounts();
        SoundLoader.PlayFromKey(TakeAway_SoundKey.mo503_03_touch);
        if (TrembleSeconds > 0)
        {
            blocks.Rods[0].ShakePlace(new(7, 0), TrembleSeconds);
            await Pause(TrembleSeconds);
        }
        SoundLoader.PlayFromKey(TakeAway_SoundKey.MM413_pluck_4);
        await blocks.Break();
        ShowCounts(Ten, _loose.Length);
        foreach (var one in blocks.Ones.Take(Ten))
        {
            one.Pulse(Swelling);
            one.Area(new(blocks.Size));
            var piece = one.Add<LoosePiece>();
            piece.ChangesInHand(SizeInHand);
            piece.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlayFromKey(TakeAway_SoundKey.mo503_03_touch);
                ShowCounts();
            };
            piece.Dropped += Judge;
            piece.Settled += () => Keep(piece);
            BrightEdge.Add(one, isSeenInHand: false);
        }
        // Whoever knows how many it shall be needn't wait until that is said.
        TellAndAsk(LookAtParts, round.Task);
        ShowStep(ShowTaking);
    }

    private async Task LookAtParts()
    {
        await Task.WhenAll(TellParts(), Pause(LookSeconds.Broken));
        ShowCounts();
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlayFromKey(TakeAway_SoundKey.mo523_02_back_02_01);
            MissAndHelp();
            return;
        }
        Hit();
        blocks.Remove(drop.Piece.Node);
        if (box.Place.IsFree || IsLastHeardTwice)
            SoundLoader.PlayFromKey(TakeAway_SoundKey.c0162_06_join_01);
        if (box.Place.IsFree)
            SpokenNumber.Say(box.Place.Pieces.Count);
        else
            Finish().Forget();
    }

    private async Task Finish()
    {
        Interact!.CanInteract = false;
        blocks.Fasten();
        SoundLoader.PlayFromKey(FullKey);
        stepParticle.PlayOnce(box.Node.Position);
        friend.State.PlayOnce("correct");
        ShowCounts(blocks.Ones.Count - _loose.Length, _loose.Length);
        await Pause(MathF.Max(LookSeconds.Full, SpokenNumber.Say(round.Taken)));
        await Task.WhenAll(Say(GoneKey), box.Leave(friend));
        await AskForRest();
        await CloseUp();
        await formula.Read(Visit);
        stepParticle.PlayOnce(formula.Parts[ResultPart].Position);
        friend.State.Set(0, "clear", loop: true);
        clearParticle.PlayOnce();
        await CompleteStage(SolvedKey, SolvedSeconds);
    }

    /// <summary>The rest of the ten and the others swell in turn, and then lie side by side.</summary>
    protected virtual async Task CloseUp()
    {
        var seconds = SoundLoader.PlayFromKey(round.Rest);
        foreach (var group in new[] { blocks.Ones.Except(_loose), _loose })
        {
            foreach (var one in group)
                one.Pulse(Swelling);
            await Pause(seconds / 2);
        }
        SoundLoader.PlayFromKey(TakeAway_SoundKey.MM413_pluck_4);
        await Task.WhenAll(blocks.Ones.Select((one, i) => one.MoveLocalTo(blocks.Place(i), CloseUpSeconds).Ease(Ease.InOutQuad).Finished(Visit)));
        ShowCounts(round.Left);
        Burst(blocks.Node);
        await Pause(WholeSeconds);
    }
}
