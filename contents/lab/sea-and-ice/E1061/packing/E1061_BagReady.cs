namespace Tovana.Contents.Exp.E1061;

/// <summary>The child packs a bag for the trip, with whatever it likes, and says itself when it is done.</summary>
public sealed class E1061_BagReady : StageBase, IKnowsNextMoves
{
    /// <summary>How high a thing is before it is packed.</summary>
    public const float ThingHeight = 150;

    private const float SettleSeconds = 0.2f, LookSeconds = 1, JoySeconds = 1, BreathSeconds = 1.5f;
    private const int OverAll = 100;

    public TravelBag BagAni = null!;
    public IReadOnlyList<E1061_BagInItem> DragItem = [];

    /// <summary>Where the things are dropped.</summary>
    public DropPlace SlotObject = null!;
    public Node NextStageButtonRoot = null!;
    public ParticleSystem ClearParticle = null!;
    public SkeletonRenderer bimo = null!;

    private int _packed;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } || NextStageButtonRoot.IsActive ? []
        : DragItem.Where(static item => item.IsLoose).Take(1).Select(item => new Move.Drag(item.Node, SlotObject.Node));

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1061_SoundKey.BGM001);
        await Pause(LookSeconds);
        bimo.State.PlayOnce("talk");
        BagAni.Open();
        BagAni.Node.Pulse();
        GiveTask(E1061_SoundKey.kr_E1061_bi_02);
        await Touch(NextStageButtonRoot);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.c0262_01_waterpop);
        NextStageButtonRoot.IsSwitchedOn = false;
        // What still hops gets in, too.
        await Wait.Until(() => DragItem.All(static item => item.IsLoose), Visit);
        await BagAni.Close(Visit);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.mn509_01_clear);
        ClearParticle.PlayOnce();
        bimo.State.PlayOnce("clear");
        await Pause(JoySeconds);
        await Say(E1061_SoundKey.kr_E1061_bi_14_1);
        await Pause(BreathSeconds);
        SoundLoader.StopBGM();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        NextStageButtonRoot.IsSwitchedOn = false;
        (SlotObject.Room, SlotObject.Spot, SlotObject.Wants) = (TravelBag.Room, _ => BagAni.NextSpot, static _ => false);
        var puff = Node.Effect(Particles.Puff, order: OverAll);
        foreach (var item in DragItem)
        {
            item.Sounds(E1061_SoundKey.d0262_04_smalldown, E1061_SoundKey.c0162_11_explode);
            item.OnBeginDragEvent += (_, _) => SoundLoader.PlayFromKey(item.Name);
            item.Dropped += drop => Judge(drop, item);
            item.Tapped += _ => SoundLoader.PlayFromKey(item.Name);
            item.Slipped += _ =>
            {
                puff.PlayOnce(item.Node.Position);
                item.RandomItemImageSet().Forget();
            };
            item.Settled += () =>
            {
                BagAni.Keep(item.GetItemImage);
                item.RandomItemImageSet().Forget();
            };
        }
    }

    private void Judge(Drop drop, E1061_BagInItem item)
    {
        if (!drop.IsRight)
            return;
        // Whoever waits from now on hears of the tick, too.
        if (_packed == 0)
            OpenTurn(E1061_SoundKey.PackMore);
        Hit();
        _packed++;
        item.Node.ScaleTo(TravelBag.ThingHeight / ThingHeight, SettleSeconds);
        bimo.State.PlayOnce("correct");
        if (!NextStageButtonRoot.IsSwitchedOn)
            Exp_TweenAni.ObjectShowTween(NextStageButtonRoot);
        GoOn(() => Tell(item)).Forget();
    }

    /// <summary>What it is good for, and after the first thing how it goes on.</summary>
    private async Task Tell(E1061_BagInItem item)
    {
        if (!item.FirstDragInSlotCheck)
        {
            item.FirstDragInSlotCheck = true;
            await Say(item.Line);
        }
        // Whoever carries the next thing goes on packing anyway.
        if (_packed == 1 && !DragItem.Any(static item => item.IsDragging))
            await Say(E1061_SoundKey.PackMore);
    }
}
