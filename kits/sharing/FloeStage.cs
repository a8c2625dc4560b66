namespace Tovana.Modules.Sharing;

/// <summary>The child carries animals onto the empty floe until enough stand on both. Then the floes meet and drift away.</summary>
public abstract class FloeStage : BringingStage
{
    private const float ShakeSeconds = 1, SinkSeconds = 2, MeetSeconds = 0.9f, LeaveSeconds = 3, Meeting = 78, FarAway = 1900, StepSeconds = 0.6f, SignSeconds = 0.6f;

    private static readonly Vector3 s_outOfCave = new(230, -15, 0);

    public Node leftFloe = null!, leftSign = null!;

    /// <summary>Who stands on the left floe from the start.</summary>
    public SkeletonRenderer[] travellers = [];

    /// <summary>The keys of what is said before the task, and when they leave.</summary>
    public string opening = "", farewell = "";

    protected abstract FloeSounds Effects { get; }

    /// <summary>Whether the floes meet before the sum is told, or only where it says what both make.</summary>
    protected virtual bool MeetsFirst => true;

    /// <summary>Whether the first one is there already when it is told who travels.</summary>
    protected virtual bool ComesFirst => false;

    protected override (string Taken, string Back, string Lies) Sounds => (Effects.Taken, Effects.Back, Effects.Lies);

    protected override string OfferSound => Effects.Offer;

    private IEnumerable<SkeletonRenderer> Everybody => travellers.Concat(Goal.place.Pieces.Select(FigureOf));

    protected override void OnCreate()
    {
        base.OnCreate();
        Goal.number.Text = "?";
        foreach (var one in travellers)
            Stay(one.Node);
    }

    protected override async Task Run()
    {
        if (ComesFirst)
            Appear(pieces[0].Node);
        await Say(opening);
        if (!ComesFirst)
            Offer();
        BeginTask(task, total, Goal.Node);
        await Pause(StepSeconds);
        OpenTurn(task);
    }

    /// <summary>It steps out of the cave. Whoever takes it on its way has it in the hand at once.</summary>
    protected override void Appear(Node next)
    {
        base.Appear(next);
        var place = next.LocalPosition;
        next.LocalPosition = place - s_outOfCave;
        var step = next.MoveLocalTo(place, StepSeconds);
        var animal = next.Get<LoosePiece>()!;
        animal.KeepHome(place);
        animal.OnBeginDragEvent += (_, _) => step.Kill();
    }

    /// <summary>Whoever is there already is glad about each new one.</summary>
    protected override void Welcome(LoosePiece piece, Share share)
    {
        base.Welcome(piece, share);
        piece.Enabled = false;
        Stay(piece.Node);
        foreach (var animal in Everybody)
            animal.State.PlayOnce("correct");
    }

    protected override void Refuse(Drop drop)
    {
        Goal.Node.PunchPlace(new(24, 0), ShakeSeconds, swings: 10);
        foreach (var animal in Everybody.Append(FigureOf(drop.Piece)))
            animal.State.PlayOnce("wrong");
        SoundLoader.PlayFromKeyIfNonePlaying(SharingStage_SoundKey.BlueSpot);
    }

    protected override async Task Finish()
    {
        SoundLoader.PlaySfxFromKey(Effects.Full);
        Goal.number.Text = $"{Goal.Count}";
        Goal.Sign.Pulse();
        await Pause(0.5f);
        // Only now: the last one was still swelling with joy.
        foreach (var piece in pieces)
            piece.Node.SetParent(Goal.Node);
        await TellSum();
        foreach (var animal in Everybody)
            animal.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(Effects.Clear);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        foreach (var sign in new[] { leftSign, Goal.Sign, total })
            sign.ExFadeActive(false, 0.3f);
        foreach (var floe in new[] { leftFloe, Goal.Node })
            floe.MoveBy(new(FarAway, 0), LeaveSeconds).Ease(Ease.InQuad);
        await Say(farewell);
        await Pause(1);
    }

    /// <summary>Whoever wants to carry away an animal that stands on the ice hears who is waiting.</summary>
    private static void Stay(Node animal) => OnlyShown.Add(animal, SharingStage_SoundKey.HasPlace);

    /// <summary>The full floe feels its load.</summary>
    private async Task Sink()
    {
        SoundLoader.PlaySfxFromKey(Effects.Drift);
        Goal.Node.PunchPlace(new(0, -34), SinkSeconds, swings: 4);
        await Pause(SinkSeconds);
    }

    private async Task Meet()
    {
        leftFloe.MoveBy(new(Meeting, 0), MeetSeconds).Ease(Ease.InQuad);
        Goal.Node.MoveBy(new(-Meeting, 0), MeetSeconds).Ease(Ease.InQuad);
        await Pause(MeetSeconds);
        SoundLoader.PlaySfxFromKey(Effects.Meet);
    }

    /// <summary>Both numbers swell, and then the whole lights up.</summary>
    private async Task TellSum()
    {
        await Sink();
        if (MeetsFirst)
        {
            await Meet();
            await Pause(1);
        }
        var seconds = MathF.Max(SignSeconds, SoundLoader.PlayFromKey(sum) / 3);
        foreach (var sign in new[] { leftSign, Goal.Sign })
        {
            sign.Pulse(1.3f);
            await Pause(seconds);
        }
        if (!MeetsFirst)
            await Meet();
        else
            foreach (var animal in Everybody)
                animal.State.PlayOnce("correct");
        Burst(total);
        total.Pulse(1.3f);
        await Pause(1);
    }

    private static SkeletonRenderer FigureOf(LoosePiece animal) => animal.Node.Find<SkeletonRenderer>()!;
}
