namespace Tovana.Contents.Math.MO614;

/// <summary>The child puts two heaps of dough onto a tray, and sees how many cookies come out of the oven.</summary>
public sealed class MO614_Stage : BringSumStage
{
    private const float SmokeSeconds = 1, SecondsToHeaps = 2.2f, BakeSeconds = 2.5f, PlaceSeconds = 0.2f;

    public SkeletonRenderer oven = null!;

    /// <summary>The tray.</summary>
    public DropPlace vessel = null!;

    /// <summary>First the left heap, then the right one.</summary>
    public MO614_DragUnit[] dragUnits = [];

    /// <summary>What the heaps lie on.</summary>
    public Node[] papers = [];

    public ParticleSystem smoke = null!;

    /// <summary>What lies on the tray, and was counted or is being counted.</summary>
    private readonly HashSet<MO614_DragUnit> _there = [];

    private Vector3 _trayPlace;

    protected override float SecondsAfterMistake => 0;

    protected override (string Right, string Wrong, string Coins, string Jump, string Bell) Sounds =>
        (MO614_SoundKey.mn607_07_marimba, MO614_SoundKey.lc401_01_fail, MO614_SoundKey.mo614_06_whoosh, MO614_SoundKey.mo613_11_getcoin02, MO614_SoundKey.mo614_08_bell);

    protected override float SecondsToCoins => 0.9f;

    protected override float SecondsToSum => 0.7f;

    protected override void OnCreate()
    {
        base.OnCreate();
        _trayPlace = vessel.Node.Position;
        foreach (var hidden in papers.Concat(dragUnits.Select(static unit => unit.Node)).Append(vessel.Node))
            hidden.IsSwitchedOn = false;
        foreach (var unit in dragUnits)
        {
            unit.baked.IsSwitchedOn = false;
            unit.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_07_dragtouch);
            unit.Dropped += Judge;
            unit.Slipped += Judge;
            unit.Settled += () => Lie(unit).Forget();
        }
    }

    protected override async Task Run()
    {
        // It is hot already.
        smoke.PlayOnce(seconds: SmokeSeconds);
        if (IsFirstStage)
            SoundLoader.PlayFromKey(MO614_SoundKey.kr_m_2na_38_01);
        else
        {
            SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_09_blinkloop_02);
            formula.Node.Pulse(1.1f, 0.8f, 2);
        }
        await Pause(SmokeSeconds);
        await Task.WhenAll(TakeOut(), Pause(SecondsToHeaps));
        BeginTask(task, IsFirstStage ? [formula.Parts[0], formula.Parts[2]] : []);
        foreach (var (i, paper) in papers.Index())
        {
            SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_06_whoosh);
            PopUp(dragUnits.Where(unit => unit.isLeft == (i == 0)).Select(static unit => unit.Node).Prepend(paper));
            await Pause(0.4f);
        }
        if (IsFirstStage)
            SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_09_blinkloop_02);
        OpenTurn(task);
    }

    /// <summary>They smell good for a moment before the friend says so.</summary>
    protected override Task Leave() => Pause(answers is null ? 0.6f : 1.5f);

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            // The next one can be taken at once.
            if (vessel.IsFree)
                ReopenTurn();
            else
                CloseTurn();
            SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_01_smalldrop);
            return;
        }
        SendBack(drop, MO614_SoundKey.mo523_02_back_02_01, MO614_SoundKey.OntoTheTray);
    }

    /// <summary>Each heap is counted by itself.</summary>
    private async Task Lie(MO614_DragUnit unit)
    {
        unit.Node.SetParent(vessel.Node);
        unit.Node.MoveLocalTo(unit.onTray, PlaceSeconds);
        unit.Node.Pulse(1.2f);
        character.State.PlayOnce("correct");
        var heap = dragUnits.Where(other => other.isLeft == unit.isLeft).ToArray();
        _there.Add(unit);
        var (there, isLast) = (heap.Count(_there.Contains), _there.Count == dragUnits.Length);
        if (there < heap.Length)
            SoundLoader.PlaySfxFromKey(MO614_SoundKey.ld409_03_success_01);
        await Pause(MathF.Max(PlaceSeconds, SpokenNumber.Say(there)));
        if (there == heap.Length)
        {
            SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo401_17_bells01);
            papers[unit.isLeft ? 0 : 1].ExFadeActive(false, 0.4f);
            ShowPart(unit.isLeft);
        }
        if (!isLast)
            return;
        SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_03_marimba);
        await Bake();
        await FindSum([.. dragUnits.Select(static other => other.Node)]);
    }

    private async Task Bake()
    {
        await Pause(0.6f);
        SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_14_ovenopen01_02);
        await vessel.Node.PutInto(oven, Visit);
        SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_11_ovenclose01_02);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_12_ovenhum_02);
        character.State.Set(0, "idle2", loop: true);
        oven.Node.ShakePlace(new(7, 3), BakeSeconds, count: 40);
        smoke.PlayOnce(seconds: BakeSeconds);
        await Pause(BakeSeconds);
        foreach (var unit in dragUnits)
            unit.Bake();
        smoke.PlayOnce(seconds: SmokeSeconds);
        var comes = TakeOut();
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_13_ovenbell_02);
        character.State.Set(0, "idle", loop: true);
        await comes;
    }

    private Task TakeOut()
    {
        SoundLoader.PlaySfxFromKey(MO614_SoundKey.mo614_14_ovenopen01_02);
        return vessel.Node.TakeOut(oven, _trayPlace, Visit);
    }
}
