namespace Tovana.Modules.Common.Sequences;

/// <summary>
/// Somebody or something lacks a part, or several, one after the other. The child finds each on a bench by the shape of its shadow, and brings it
/// to its <see cref="PartPlace"/>; then all is whole again, and moves. Each of these parts can be told in another way.
/// </summary>
public abstract class PartStage : VaskStageBase<ShareData>
{
    private const float PieceHeight = 190, PieceWidth = 200, FitSeconds = 0.35f, HideSeconds = 0.5f, NextAfter = 1.1f, BenchSeconds = 1, PieceSeconds = 0.5f, BenchWay = 100;
    private const int PieceOrder = 60;

    private readonly List<PartTray> _trays = [];
    private ParticleSystem _sparks = null!;
    private Node? _bench;

    public SkeletonRenderer hero = null!;

    /// <summary>What is said at first, and when all is whole again.</summary>
    public string hi = "", smile = "";

    protected abstract PartSounds Sounds { get; }

    /// <summary>Each part has a tray of its own.</summary>
    protected override bool HoldsTurn => true;

    /// <summary>Whether the next tray comes while the last part is still praised.</summary>
    protected virtual bool AsksMeanwhile => false;

    /// <summary>How long the right part shines when it has come. One that shines is heard on its way, and not before.</summary>
    protected virtual float ShineSeconds => 0;

    /// <summary>So long one looks at a part that has come before the next one is asked for.</summary>
    protected virtual float BreakSeconds => 0;

    /// <summary>So long one looks at what has come before it is asked for. Without it, it comes with the question.</summary>
    protected virtual float AheadSeconds => 0;

    /// <summary>The key of what is told when all has come, before it is asked for; the child can act meanwhile.</summary>
    protected virtual string Story => "";

    /// <summary>So long after the last part has come all is whole, though that part may still be praised. Without it, the praise comes first.</summary>
    protected virtual float JoyAfter => 0;

    /// <summary>So long one sees what is missing before there is anything to choose from.</summary>
    protected virtual float SeeSeconds => 0;

    /// <summary>How long a part flies to its place, wherever it sets out. Without it, it glides in from where the child lets go of it.</summary>
    protected virtual float FlightSeconds => 0;

    /// <summary>What whoever brings the right part to another place hears. Without more, it is asked for again.</summary>
    protected virtual string OtherPlace => Tray.Question;

    /// <summary>What flies around when the right part is at its place.</summary>
    protected virtual ParticleSettings Sparks => Particles.Stars;

    /// <summary>How long the right part is at its place before it sparkles there.</summary>
    protected virtual float SparksAfter => 0;

    /// <summary>The child sees where a part goes that it has only tapped.</summary>
    protected override float TapFlightSeconds => FlightSeconds > 0 ? 0 : 0.5f;

    /// <summary>What comes along a bench has to be there before it can be taken.</summary>
    protected override float RestSeconds => _bench is null ? base.RestSeconds : PieceSeconds - ChoicesApart;

    private PartTray Tray => _trays.Find(tray => Missing.Contains(tray.Answer)) ?? _trays[^1];

    /// <summary>Adds a bench that comes before the first parts, and goes with the last one. Answers the middle of its top.</summary>
    public Vector2 AddBench(Vector2 at, Vector2 size, Color color)
    {
        _bench = new Node("bench", Node) { IsSwitchedOn = false };
        return Bench.Add(_bench, at, size, color);
    }

    /// <summary>Lays out a tray; the pieces stand on a bench, whose top has this middle.</summary>
    /// <param name="tray">Where the part belongs, and what is said.</param>
    /// <param name="bench">The middle of its top.</param>
    /// <param name="apart">From one piece to the next.</param>
    /// <param name="pieces">They lie elsewhere in every play. The right one has no reason why it doesn't fit.</param>
    public void Offer(PartTray tray, Vector2 bench, float apart, params (Picture Look, string? Reason)[] pieces)
    {
        foreach (var ((look, reason), spot) in Game.Random.Shuffle(pieces).Zip(Arrange.Row(pieces.Length, apart)))
        {
            var height = MathF.Min(PieceHeight, PieceWidth * look.Size.Y / look.Size.X);
            var piece = Node.Picture(look, look.Standing(bench + spot, height), height, PieceOrder).Node;
            piece.Area(new(MathF.Max(look.Size.X / look.Size.Y * height, 130), MathF.Max(height, 130)));
            if (FlightSeconds > 0)
                piece.Add<FlyingPart>(part => part.seconds = FlightSeconds);
            tray.Pieces.Add((piece, reason));
            choices.Add(piece);
        }
        answers.Add(tray.Answer);
        places.Add(tray.Place);
        // Where nothing else could be wrong, the place is what the child has to find.
        if (pieces.Length == 1)
            tray.Place.BelongsTo();
        _trays.Add(tray);
    }

    protected PartStage() => isOnlyCarried = true;

    protected override void OnCreate()
    {
        base.OnCreate();
        _sparks = Node.Effect(Sparks);
    }

    protected sealed override async Task Appear()
    {
        await Come();
        await BringBench();
        await Ask();
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        Act("wrong");
        if (!HopHome(choice))
            choice.ShakePlace(new(20, 0));
        await SayWhy(Tray.Pieces.Find(entry => entry.Piece == choice).Reason ?? OtherPlace);
    }

    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        Act("wrong");
        // Only the place can be wrong then.
        if (Tray.Pieces.Count == 1)
            SoundLoader.PlayFromKeyIfNonePlaying(PartStage_SoundKey.Beside);
    }

    protected sealed override async Task Correct(Node choice)
    {
        var tray = TrayOf(choice);
        await Fit(tray);
        Act("touch");
        if (AsksMeanwhile)
        {
            var coming = LayNext(Tray);
            TellAndAsk(coming, () => Say(tray.Praise), Tray.Question);
            await coming;
            return;
        }
        await Say(tray.Praise);
        await Pause(BreakSeconds);
        await Ask();
        OpenTurn(Tray.Question);
    }

    protected sealed override async Task StageClear(Node choice)
    {
        var tray = TrayOf(choice);
        await Fit(tray);
        var praised = Say(tray.Praise);
        await (JoyAfter > 0 ? Pause(JoyAfter) : praised);
        await Enjoy();
        await Leave();
    }

    /// <summary>Who lacks something comes, and says hello.</summary>
    protected virtual Task Come()
    {
        Act("greeting");
        return Say(hi);
    }

    /// <summary>What happens before a part is asked for, such as a lid that opens.</summary>
    protected virtual Task Prepare(PartPlace place) => Task.CompletedTask;

    /// <summary>What happens when a part has come, before it is praised.</summary>
    protected virtual Task Complete(PartPlace place) => Task.CompletedTask;

    /// <summary>All is whole again.</summary>
    protected virtual async Task Enjoy()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        hero.State.Set(0, "dance", loop: true);
        await SoundLoader.Quiet(Visit);
        await Say(smile);
    }

    /// <summary>What happens until the next stage.</summary>
    protected virtual Task Leave() => Task.CompletedTask;

    /// <summary>Does something once, and rests again. Where the hero can't, somebody else does it.</summary>
    protected virtual void Act(string animation) => hero.State.PlayOnce(animation);

    /// <summary>Lets the bench come, if there is one that isn't there yet.</summary>
    protected async Task BringBench()
    {
        if (_bench is not { IsSwitchedOn: false })
            return;
        GlideIn(_bench, BenchSeconds);
        await Pause(BenchSeconds);
    }

    /// <summary>Parts come as their bench has come.</summary>
    protected override void Enter(Node choice)
    {
        if (_bench is null)
            base.Enter(choice);
        else
            GlideIn(choice, PieceSeconds);
    }

    private static void GlideIn(Node thing, float seconds)
    {
        var place = thing.LocalPosition;
        thing.ExFadeActive(true, seconds);
        thing.MoveLocalTo(place, seconds).From(place - new Vector3(BenchWay, 0, 0));
    }

    private PartTray TrayOf(Node choice) => _trays.Find(tray => tray.Answer == choice)!;

    private async Task Ask()
    {
        var tray = Tray;
        await Prepare(tray.Place);
        tray.Place.Ask();
        var ahead = AheadSeconds;
        if (ahead > 0)
        {
            await Lay(tray);
            await Pause(ahead);
            TellAndAsk(Story, tray.Question);
            return;
        }
        var asked = AskWhenQuiet(tray.Question);
        if (SeeSeconds > 0)
            await Pause(SeeSeconds);
        await Lay(tray);
        await asked;
    }

    /// <summary>One still sees how the last part shines.</summary>
    private async Task LayNext(PartTray tray)
    {
        await Pause(NextAfter);
        tray.Place.Ask();
        await Lay(tray);
    }

    private Task Lay(PartTray tray) => ShowChoices(ShineSeconds > 0 ? "" : Sounds.Choice, tray.Pieces.Select(static entry => entry.Piece));

    private async Task Fit(PartTray tray)
    {
        foreach (var (piece, reason) in tray.Pieces)
            if (reason is not null)
                piece.ExFadeActive(false, HideSeconds);
        if (!Missing.Any())
            _bench?.ExFadeActive(false, HideSeconds);
        if (ShineSeconds > 0)
            SoundLoader.PlaySfxFromKey(Sounds.Choice);
        await Pause(FlightSeconds > 0 ? FlightSeconds : FitSeconds);
        SoundLoader.PlaySfxFromKey(Sounds.Fits);
        var place = tray.Answer.Get<LoosePiece>()?.Place as PartPlace ?? tray.Place;
        if (ShineSeconds > 0)
            place.Shine(ShineSeconds);
        if (SparksAfter > 0)
            await Pause(SparksAfter);
        _sparks.PlayOnce(place.Node.Position);
        await Complete(place);
    }
}
