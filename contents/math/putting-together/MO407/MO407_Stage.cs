namespace Tovana.Contents.Math.MO407;

/// <summary>The child shares out four frogs between two leaves, in any way. A leaf with all four sinks.</summary>
public sealed class MO407_Stage : AskingStage, IKnowsNextMoves
{
    private const float JumpSeconds = 0.6f, LandSeconds = 1.1f, JumpHeight = 170, SinkDepth = 90, SinkSeconds = 1.2f, DiveSeconds = 0.5f, DiveDepth = 130, Shore = 60, SecondsToRead = 1.4f, SecondsOfRain = 1.6f, Stirring = 1.1f;

    /// <summary>In the order in which they stand on the bank.</summary>
    public LoosePiece[] frogs = [];

    /// <summary>The leaves with their counters.</summary>
    public Share left = null!, right = null!;

    public ParticleSystem rain = null!, splash = null!;
    public Node rainbow = null!;

    /// <summary>The sign with the number of all frogs.</summary>
    public Node stageNumber = null!;

    /// <summary>Shows at the top which way the child has found.</summary>
    public TextRenderer stageBar = null!;

    /// <summary>The same of the ponds before this one.</summary>
    public IReadOnlyList<TextRenderer> earlier = [];

    /// <summary>The key of the line that names the way which has so many frogs on the left.</summary>
    private static readonly string[] s_ways = ["", MO407_SoundKey.stage_clear_nar_4, MO407_SoundKey.stage_clear_nar_2, MO407_SoundKey.stage_clear_nar_3];

    private static readonly string[] s_counts = ["", MO407_SoundKey.frog_count_1, MO407_SoundKey.frog_count_2, MO407_SoundKey.frog_count_3, MO407_SoundKey.frog_count_4];

    /// <summary>Whether the child has found one way twice, and no other.</summary>
    private bool KnowsOneWay => earlier is [var first, var second] && first.Text == second.Text && first.Text.Contains('+', StringComparison.Ordinal);

    private string Way => $"{left.place.Pieces.Count} + {right.place.Pieces.Count}";

    private Share[] Leaves => [left, right];

    /// <summary>Those on the left leaf come first.</summary>
    private IEnumerable<LoosePiece> Seated => Leaves.SelectMany(static leaf => leaf.place.Pieces);

    /// <summary>The right leaf never gets too heavy.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        var leaf = right.place;
        return Interact!.CanInteract && frogs.FirstOrDefault(static frog => frog.IsLoose) is { } next
            ? [new Move.Drag(next.Node, () => leaf.Node.ToWorld(new Vector3(leaf.Spot!(leaf.Pieces.Count), 0)))]
            : [];
    }

    protected override bool CountsSlips => true;

    /// <summary>A frog that has jumped into the water is dry again by then.</summary>
    protected override float SecondsUntilBack => 1;

    /// <summary>Who still has to be seated stirs with the words.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        Task.WhenAll(new ScaleGuide([.. frogs.Where(static frog => frog.IsLoose).Select(static frog => frog.Node)], Stirring).Start(token), base.RepeatTask(token));

    protected override async Task Run()
    {
        // First one sees the pond in the dry.
        await Pause(1.5f);
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.intro_rain);
        rain.PlayOnce();
        await Pause(1);
        await SeatFirst();
        task = IsFirstStage ? MO407_SoundKey.stage_start_nar : KnowsOneWay ? MO407_SoundKey.OtherWay : IsLastStage ? MO407_SoundKey.BothPads : MO407_SoundKey.ThisTime;
        GiveTask(task, [.. frogs.Skip(1).Select(static frog => frog.Node)]);
    }

    protected override void OnCreate()
    {
        foreach (var hidden in Leaves.Select(static leaf => leaf.Sign).Concat(frogs.Select(static frog => frog.Node)).Append(stageNumber).Append(rainbow))
            hidden.IsSwitchedOn = false;
        foreach (var frog in frogs)
        {
            frog.KeepHome();
            frog.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(MO407_SoundKey.drag_start);
                Figure(frog).State.Set(0, "drag", loop: true);
            };
            frog.OnEndDragEvent += (_, _) => Figure(frog).State.Set(0, "idle", loop: true);
            frog.Dropped += Judge;
            disposer.Add(frog.Node.GetOrAdd<BeginDragTrigger>().Events.Subscribe(_ => Stay(frog)));
        }
    }

    /// <summary>Whoever pulls at a frog that sits on a leaf already hears which ones can be carried.</summary>
    private void Stay(LoosePiece frog)
    {
        if (frog.Place is not null && Interact!.CanInteract)
            SoundLoader.PlayFromKeyIfNonePlaying(MO407_SoundKey.Stays);
    }

    private static SkeletonRenderer Figure(LoosePiece frog) => frog.Node.Find<SkeletonRenderer>()!;

    /// <summary>All come to the bank, and one jumps onto the left leaf.</summary>
    private async Task SeatFirst()
    {
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.intro_frog_appear);
        PopUp(frogs.Select(static frog => frog.Node));
        await Pause(0.8f);
        var first = frogs[0];
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.frog_jump);
        Figure(first).State.PlayOnce("jump_center");
        first.Node.JumpTo(left.place.Node.ToWorld(new Vector3(left.place.Spot!(0), 0)), JumpHeight, LandSeconds);
        await Pause(LandSeconds);
        first.Settle(left.place);
        await Count(left);
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            CloseTurn();
            Hit();
            Land(drop.Piece, drop.Place == left.place ? left : right).Forget();
            return;
        }
        if (drop.Piece.Node.Position.Y < Shore)
        {
            splash.PlayOnce(drop.Piece.Node.Position);
            SoundLoader.PlaySfxFromKey(MO407_SoundKey.diving);
        }
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.drag_fail);
        Figure(drop.Piece).State.PlayOnce("fail");
        MissAndHelp();
        // Whoever encourages the child may finish.
        SoundLoader.PlayFromKeyIfNonePlaying(MO407_SoundKey.NotOnALeaf);
    }

    private async Task Land(LoosePiece frog, Share leaf)
    {
        Figure(frog).State.PlayOnce("jump_center");
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.step);
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.frog_jump);
        await Pause(LandSeconds);
        if (Seated.Count() < frogs.Length)
        {
            await GoOn(() => Count(leaf));
            return;
        }
        await Count(leaf);
        if (leaf.place.Pieces.Count == frogs.Length)
            await Sink(leaf);
        else
            await Finish();
    }

    private Task Count(Share leaf)
    {
        Show(leaf);
        return Say(s_counts[leaf.place.Pieces.Count]);
    }

    private static void Show(Share leaf)
    {
        // Who sits nearer is seen before the others.
        foreach (var frog in leaf.place.Pieces)
            Figure(frog).SortingOrder = 30 - (int)(leaf.place.Node.ToLocal(frog.Node.Position).Y / 10);
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.frog_drop);
        leaf.place.Node.Pulse(new Vector2(1.04f, 0.94f));
        leaf.number.Text = $"{leaf.place.Pieces.Count}";
        PopUp(leaf.Sign);
    }

    /// <summary>All go down with their leaf, and begin anew.</summary>
    private async Task Sink(Share leaf)
    {
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.sinking);
        var place = leaf.place.Node;
        leaf.Sign.IsSwitchedOn = false;
        foreach (var thing in frogs.Select(static frog => frog.Node).Append(place))
        {
            thing.MoveBy(new(0, -SinkDepth), SinkSeconds).Ease(Ease.InQuad);
            thing.ExFadeTo(0, SinkSeconds);
        }
        foreach (var frog in frogs)
            Figure(frog).State.PlayOnce("surprise");
        splash.PlayOnce(place.Position);
        var told = Say(MO407_SoundKey.sink_nar);
        await Pause(SecondsOfRain);
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.intro_rain);
        await told;
        foreach (var frog in frogs)
        {
            frog.Leave();
            frog.Node.LocalPosition = frog.Home;
            frog.Node.IsSwitchedOn = false;
            frog.Node.ExSetAlpha(1);
        }
        place.MoveBy(new(0, SinkDepth), 0.5f);
        place.ExFadeTo(1, 0.5f);
        await Pause(SecondsOfRain);
        await SeatFirst();
        ReopenTurn();
    }

    private async Task Finish()
    {
        await Pause(0.3f);
        await Task.WhenAll(Say(MO407_SoundKey.stage_clear_nar_1), JumpInTurn());
        PopUp(stageNumber);
        await Pause(0.5f);
        await Explain(s_ways[left.place.Pieces.Count], stageNumber, left.Sign, right.Sign);
        await Pause(SecondsToRead);
        if (KnowsOneWay && earlier[0].Text == Way)
            await Say(MO407_SoundKey.MoreWays);
        rain.Stop(clear: true);
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.complete);
        stageNumber.IsSwitchedOn = false;
        rainbow.ExFadeActive(true, 0.8f);
        foreach (var frog in frogs)
            Figure(frog).State.Set(0, "smile", loop: true);
        await Pause(0.8f);
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.stage_clover);
        stageBar.Text = Way;
        stageBar.Node.Parent!.Pulse(1.3f, 0.6f);
        await Pause(1.5f);
        rainbow.ExFadeActive(false, DiveSeconds);
        foreach (var frog in Seated)
            Dive(frog);
        await Pause(DiveSeconds);
        SoundLoader.PlaySfxFromKey(MO407_SoundKey.diving);
        await Pause(0.8f);
        CompleteStage();
    }

    private async Task JumpInTurn()
    {
        foreach (var frog in Seated)
        {
            SoundLoader.PlaySfxFromKey(MO407_SoundKey.frog_jump);
            Figure(frog).State.PlayOnce("jump_center");
            await Pause(JumpSeconds);
        }
    }

    private void Dive(LoosePiece frog)
    {
        Figure(frog).State.PlayOnce("diving");
        frog.Node.JumpTo(frog.Node.Position + new Vector3(0, -DiveDepth, 0), JumpHeight, DiveSeconds);
        frog.Node.ExFadeTo(0, DiveSeconds).Ease(Ease.InQuad);
    }
}
