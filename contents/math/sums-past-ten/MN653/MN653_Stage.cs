namespace Tovana.Contents.Math.MN653;

/// <summary>A train comes in. Three boxes are put on it, one after the other; then all ten are counted, and it leaves.</summary>
public sealed class MN653_Stage : AskingStage
{
    private const float ArriveSeconds = 5, InSightSeconds = 2, NextSeconds = 1.6f, ShowSeconds = 1.5f, LeaveSeconds = 5, TrayBelow = 420;

    public MN653_Train train = null!;

    /// <summary>Waits on the platform for his train.</summary>
    public SkeletonRenderer driver = null!;

    /// <summary>The tray with the boxes.</summary>
    public Node buttonRoot = null!;

    public MN653_Item[] dragobject = [];
    public MN653_Lines lines = null!;
    public ParticleSystem clearEffect = null!;

    private int _curStep;

    protected override IEnumerable<Node> Choices => dragobject.Where(static item => item.Place is null).Select(static item => item.Node);

    protected override bool BeginsWithExample => true;

    protected override bool KeepsMistakes => false;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var item in dragobject)
        {
            item.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MN653_SoundKey.mo523_03_dragtouch);
            item.SpeaksWhenTapped(() => SpokenNumber.Say(item.Number));
            item.Dropped += drop => Judge(item, drop);
        }
        foreach (var (i, box) in train.Boxes.Index())
        {
            WhenTapped(box, () => SpokenNumber.Say((i + 1) * train.Step));
            StaysHere(box, MN653_SoundKey.OnTrain);
        }
        driver.State.Set(0, "greeting", loop: true);
        SoundLoader.PlaySfxFromKey(MN653_SoundKey.mn404_06_trainstop);
        await Task.WhenAll(train.RollTo(0, ArriveSeconds, Visit), Announce());
        driver.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(MN653_SoundKey.lr402_05_blink);
        SoundLoader.PlaySfxFromKey(MN653_SoundKey.mn607_09_whoosh);
        buttonRoot.MoveBy(new(0, TrayBelow), 1).Ease(Ease.OutBack);
        BeginTask(task, train.Slots[0].Node);
        await Pause(1);
        OpenTurn(task);
    }

    protected override void OnCreate() => buttonRoot.LocalPosition -= new Vector3(0, TrayBelow, 0);

    /// <summary>As soon as one sees the engine.</summary>
    private async Task Announce()
    {
        await Pause(InSightSeconds);
        await Say(lines.Arrival);
        if (IsFirstStage)
            await Say(MN653_SoundKey.kr_mn653_na3_02);
    }

    private void Judge(MN653_Item item, Drop drop)
    {
        if (drop.IsRight)
        {
            Fill(item, drop.Place!).Forget();
            return;
        }
        CloseTurn();
        MissAndHelp(MN653_SoundKey.ld401_03_fail, driver);
        var isLater = train.IsOverLater(item.Node);
        Reply(() => Refuse(item.Number, drop.Place, isLater)).Forget();
    }

    /// <summary>The friend of the train sends a box away, and one hears what is wrong with its number.</summary>
    /// <param name="isLater">Whether it was brought to a wagon whose turn comes later.</param>
    private async Task Refuse(int number, DropPlace? place, bool isLater)
    {
        var wanted = train.Wanted(place ?? train.Slots[train.NextSlot]);
        // The right box was only let go beside its place: nothing is wrong with it.
        if (number != wanted)
            await Say(lines.Fail);
        if (place is null)
        {
            await Say(isLater ? MN653_SoundKey.Later : number == wanted ? MN653_SoundKey.There : "");
            return;
        }
        // What lies between two boxes seems to fit there.
        var isBetween = number % train.Step > 0 && System.Math.Abs(number - wanted) < train.Step;
        await Say(isBetween ? MN653_SoundKey.By.Of(train.Step) : number > wanted ? MN653_SoundKey.TooBig : MN653_SoundKey.TooSmall);
    }

    private async Task Fill(MN653_Item item, DropPlace place)
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MN653_SoundKey.ld409_03_success_02);
        item.Node.IsSwitchedOn = false;
        Node.Effect(Particles.Stars, order: 60).PlayOnce(train.Fill(place).Position);
        driver.State.PlayOnce("correct");
        var (said, step) = (SpokenNumber.Say(item.Number) + 0.2f, lines.Steps[_curStep]);
        if (++_curStep == train.Slots.Length)
        {
            await Pause(said);
            await Say(step);
            await GameClear();
            return;
        }
        // The next place comes while the number is said.
        var rolling = train.RollTo(train.NextSlot, NextSeconds, Visit);
        await Pause(said);
        SoundLoader.PlaySfxFromKey(MN653_SoundKey.lr402_05_blink);
        var told = SoundLoader.PlayFromKey(step);
        await rolling;
        await GoOn(async () =>
        {
            await Pause(told + said - NextSeconds);
            await Say(MN653_SoundKey.Next);
        });
    }

    private async Task GameClear()
    {
        foreach (var item in dragobject)
            item.Node.ExFadeActive(false, 0.5f);
        await train.ShowAll(ShowSeconds, Visit);
        foreach (var (i, box) in train.Boxes.Index())
        {
            box.Pulse(1.5f, 0.6f);
            await Pause(SpokenNumber.Say((i + 1) * train.Step));
        }
        driver.State.Set(0, "clear", loop: true);
        await Say(lines.Cheer);
        SoundLoader.PlaySfxFromKey(MN653_SoundKey.mn404_07_trainstart);
        train.Leave(LeaveSeconds, Visit).Forget();
        await Pause(1);
        // The last one still rolls while the child is praised.
        if (!IsLastStage)
        {
            clearEffect.PlayOnce();
            await Pause(LeaveSeconds - 1);
        }
        CompleteStage();
    }
}
