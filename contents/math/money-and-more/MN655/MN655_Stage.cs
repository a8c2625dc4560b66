namespace Tovana.Contents.Math.MN655;

/// <summary>A road longer than the screen, with signs at equal steps. The child pulls it along, and puts numbers between the signs.</summary>
public class MN655_Stage : StageBase, IKnowsNextMoves
{
    private const int InFront = 20;
    private const float PanSeconds = 3, SecondsToSee = 1, WalkSeconds = 1, ReadSeconds = 2.5f, ArriveSeconds = 1.5f, WalkWay = 1100, Reach = 620, PullY = 30, Tremble = 20, FarPull = 100, PullSeconds = 0.2f, SurpriseHeight = 105, Swelling = 1.1f;

    /// <summary>The road, with all that stands on it, and the smallest x that it may have; the largest is 0.</summary>
    public Node scrollRoot = null!;

    public float scrollEnd;

    public DragEventObject scrollDrag = null!;

    public MN655_ResultSlot[] resultSlots = [];

    public MN655_Slot[] slots = [];

    /// <summary>Who walks along the road in the end.</summary>
    public SkeletonRenderer[] walkers = [];

    /// <summary>Appears in the end in each gap that has no number.</summary>
    public Picture surprise = null!;

    /// <summary>What is seen and heard for those who have come to the end of the road.</summary>
    public ParticleSystem party = null!;
    public string partySound = "";

    /// <summary>The keys of what is said of the road, and of the task, and of what the walkers call out.</summary>
    public string road = "", task = "";
    public string[] calls = [];

    private float _taken;

    /// <summary>What belongs into view comes first: nobody needs to pull the road away from there.</summary>
    private MN655_Slot? Next => slots.Where(static card => card.IsLoose).OrderByDescending(IsInView).FirstOrDefault();

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!Interact!.CanInteract || Next is not { } card)
            return [];
        var gap = GapFor(card).Node;
        return IsInView(card) ? [new Move.Drag(card.Node, gap)] : [Pull(gap.Position.X)];
    }

    protected override bool CountsSlips => true;

    protected override bool KeepsMistakes => false;

    protected override async Task Run()
    {
        scrollRoot.MoveLocalXTo(0, PanSeconds).Ease(Ease.InOutQuad);
        await Task.WhenAll(TellOfRoad(), Pause(PanSeconds), SpokenNumber.Learn(slots.Select(static card => card.count)));
        foreach (var card in slots)
        {
            card.Node.IsSwitchedOn = true;
            card.Node.Pulse(1.15f);
        }
        GiveTask(task);
    }

    /// <summary>What is said while the road goes by from its end to its beginning.</summary>
    protected virtual async Task TellOfRoad()
    {
        await Pause(SecondsToSee);
        await Say(road);
    }

    /// <summary>All numbers have found their place: the two can set off.</summary>
    protected virtual void ClearUp() { }

    /// <summary>The two are at the end of the road.</summary>
    protected virtual void Celebrate()
    {
        SoundLoader.PlaySfxFromKey(partySound);
        party.PlayOnce();
    }

    protected override void OnCreate()
    {
        foreach (var gap in resultSlots)
            gap.place.Takes = piece => piece is MN655_Slot card && gap.Holds(card);
        foreach (var card in slots)
        {
            card.Node.IsSwitchedOn = false;
            card.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(MN655_SoundKey.mo404_01_pickup);
            card.SpeaksWhenTapped(() => SpokenNumber.Say(card.count));
            card.Dropped += drop => Judge(card, drop);
            card.Settled += () => card.Node.Pulse(1.2f, 0.7f);
        }
        scrollDrag.BeginDragPredicate += (_, _) => Interact!.CanInteractAndNotInteracting;
        scrollDrag.OnBeginDragEvent += (pointer, _) =>
        {
            Interact!.ClickInteraction();
            _taken = scrollRoot.LocalPosition.X - pointer.PressWorldPosition.X;
        };
        scrollDrag.OnDragEvent += (pointer, _) => scrollRoot.LocalPosition = new(System.Math.Clamp(_taken + pointer.WorldPosition.X, scrollEnd, 0), scrollRoot.LocalPosition.Y, 0);
        scrollDrag.OnEndDragEvent += (pointer, _) =>
        {
            if (MathF.Abs(scrollRoot.LocalPosition.X - _taken - pointer.PressWorldPosition.X) >= Tremble)
                return;
            Interact!.Stray();
            if (MathF.Abs(pointer.WorldPosition.X - pointer.PressWorldPosition.X) > FarPull)
                SoundLoader.PlayFromKeyIfNonePlaying(MN655_SoundKey.EndOfRoad);
        };
        scrollRoot.LocalPosition = new(scrollEnd, 0, 0);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await SoundLoader.Quiet(token);
        var pull = ((IKnowsNextMoves)this).NextMoves().FirstOrDefault() as Move.Trace;
        var said = Remind(pull is null ? task : MN655_SoundKey.kr_mn655_na3_04, token);
        foreach (var card in slots.Where(static card => card.IsLoose))
            card.Node.Pulse(Swelling, 1, 2);
        await said;
        if (NeedsAnswer)
            await ShowNextMove(token);
        // Nobody sees that there is more of the road.
        else if (HandGuideUtils.Show(shareData?.HandGuide, pull ?? Pull(scrollRoot.LocalPosition.X - (scrollEnd / 2))) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    private void Judge(MN655_Slot card, Drop drop)
    {
        if (!drop.IsRight)
        {
            var gap = drop.Place?.Node.Get<MN655_ResultSlot>();
            SoundLoader.PlayFromKey(gap is null ? MN655_SoundKey.mo523_02_back_02_01 : MN655_SoundKey.c0261_09_vibration_02);
            if (Miss())
                ShowPlace().Forget();
            SoundLoader.PlayFromKey(gap is null ? MN655_SoundKey.Between : WhereElse(card, gap));
            return;
        }
        Hit();
        SoundLoader.PlayFromKey(MN655_SoundKey.d0262_04_smalldown);
        Burst(card.Node);
        // From now on it goes along with the road.
        card.Node.SetParent(scrollRoot);
        card.Node.Get<BoxCollider>()!.Destroy();
        if (slots.Any(static card => card.Place is null))
            SpokenNumber.Say(card.count);
        else
            Finish(card).Forget();
    }

    private static string WhereElse(MN655_Slot card, MN655_ResultSlot gap) => card.count > gap.to ? MN655_SoundKey.Bigger : MN655_SoundKey.Smaller;

    /// <summary>Brings into view what lies on this side.</summary>
    private static Move.Trace Pull(float side) => new([new(MathF.Sign(side) * 330, PullY, 0), new(-MathF.Sign(side) * 330, PullY, 0)]);

    private bool IsInView(MN655_Slot card) => MathF.Abs(GapFor(card).Node.Position.X) < Reach;

    private MN655_ResultSlot GapFor(MN655_Slot card) => resultSlots.First(gap => gap.Holds(card));

    /// <summary>Pulls the road to where the first card belongs, and lets the hand bring it there.</summary>
    private async Task ShowPlace()
    {
        await Wait.While(() => slots.Any(static card => card.IsGoingHome), Visit);
        // Whoever has taken a card meanwhile needs the road to lie still.
        if (Array.Find(slots, static card => card.IsLoose) is not { } card || Interact is not { CanInteractAndNotInteracting: true })
            return;
        await scrollRoot.MoveLocalXTo(System.Math.Clamp(-GapFor(card).Node.LocalPosition.X, scrollEnd, 0), PullSeconds).Finished(Visit);
        if (Interact.CanInteractAndNotInteracting)
            ShowStep();
    }

    private async Task Finish(MN655_Slot last)
    {
        CloseTurn();
        await Pause(SpokenNumber.Say(last.count));
        scrollRoot.MoveLocalXTo(0, 1).Ease(Ease.InOutQuad);
        await Pause(1.3f);
        ClearUp();
        await Say(MN655_SoundKey.kr_mn655_na3_05);
        Play("walk");
        var walking = SoundLoader.PlaySfxLoopFromKey(MN655_SoundKey.lm403_01_walking);
        float[] starts = [.. walkers.Select(static walker => walker.Node.LocalPosition.X)];
        foreach (var (i, gap) in resultSlots.Index())
        {
            var (seconds, share) = (WalkSeconds, (i + 1f) / resultSlots.Length);
            if (slots.FirstOrDefault(gap.Holds) is { } card)
            {
                // They go slowly past a number, and read it.
                card.Node.Pulse(1.3f);
                seconds = MathF.Max(ReadSeconds, SpokenNumber.Say(card.count));
            }
            else
            {
                // Where no number belongs, something else appears.
                SoundLoader.PlayFromKey(MN655_SoundKey.d0262_04_smalldown);
                Burst(gap.Node);
                gap.Node.Picture(surprise, new(0, 10), SurpriseHeight, order: 11).Node.PopUp();
            }
            // They slow down before they stop.
            if (i == resultSlots.Length - 1)
                seconds *= 1.5f;
            scrollRoot.MoveLocalXTo(scrollEnd * share, seconds).Ease(Ease.Linear);
            foreach (var (walker, start) in walkers.Zip(starts))
                walker.Node.MoveLocalXTo(start + (WalkWay * share), seconds).Ease(Ease.Linear);
            await Pause(seconds);
        }
        walking?.Destroy();
        Play("idle");
        await Pause(ArriveSeconds);
        // The last number would hide them.
        foreach (var walker in walkers)
            walker.SortingOrder += InFront;
        Play("clear");
        Celebrate();
        foreach (var call in calls)
            await Say(call);
        await CompleteStage(MN655_SoundKey.mn401_02_stageclear);

        void Play(string animation)
        {
            foreach (var walker in walkers)
                walker.State.Set(0, animation, loop: true);
        }
    }
}
