namespace Tovana.Contents.Exp.E0961.Scripts;

/// <summary>The child pushes four cows aside, and heaps up what they have left behind. Then two other cows come and look on; they only answer taps.</summary>
public sealed class E0961_Stage10 : FennikExpStage
{
    private const float SecondsToGo = 1, JoySeconds = 0.5f, LookSeconds = 1, BlinkSeconds = 0.5f;
    private const float ComeSeconds = 3, Outside = 1200;
    private const int Blinks = 4, LowestOrder = 38;

    /// <summary>Those in the way.</summary>
    public IReadOnlyList<SweptAnimal> cows = [];

    /// <summary>Those who look on.</summary>
    public IReadOnlyList<SweptAnimal> others = [];
    public IReadOnlyList<LoosePiece> poops = [];
    public DropPlace heap = null!;

    /// <summary>Shows where the heap is.</summary>
    public Node heapPoopOutline = null!;
    public ParticleSystem insertParticle = null!, completeParticle = null!;

    private int _heaped;

    protected override void OnCreate()
    {
        heapPoopOutline.IsSwitchedOn = false;
        foreach (var cow in cows)
        {
            cow.SetOff += Hit;
            cow.AsksForPush(this, OnNoReactionGuideStart);
        }
        foreach (var cow in others)
            cow.Node.IsSwitchedOn = false;
        foreach (var poop in poops)
        {
            poop.Node.IsSwitchedOn = false;
            poop.Dropped += Count;
            poop.Settled += () => Insert(poop);
        }
    }

    protected override async Task Run()
    {
        GiveTask(E0961_SoundKey.CowsInTheWay);
        ShowHow();
        await Wait.Until(() => cows.All(static cow => cow.IsOff), Visit);
        CloseTurn();
        await Pause(SecondsToGo);
        expShare.SetNextStageProgress();
        foreach (var cow in others)
            Come(cow).Forget();
        foreach (var poop in poops)
        {
            poop.Node.IsSwitchedOn = true;
            poop.Node.PopUp();
        }
        SoundLoader.PlaySfxFromKey(E0961_SoundKey.Plop);
        Blink().Forget();
        SoundLoader.PlayBgm(E0961_SoundKey.BGM003);
        GiveTask(E0961_SoundKey.kr_E0961_fa_01);
        ShowStep();
        await Wait.Until(() => _heaped == poops.Count, Visit);
        CloseTurn();
        await SoundLoader.Quiet(Visit);
        completeParticle.PlayOnce();
        SoundLoader.PlaySfxFromKey(E0961_SoundKey.mn509_01_clear);
        await Pause(JoySeconds);
        await Say(E0961_SoundKey.kr_E0961_fa_02);
        await Pause(LookSeconds);
        SoundLoader.StopBGM(0.5f);
        CompleteStage();
    }

    private async Task Come(SweptAnimal cow)
    {
        var place = cow.Node.Position;
        cow.Node.Position = place with { X = MathF.CopySign(Outside, place.X) };
        cow.Node.IsSwitchedOn = true;
        // Who touched it on its way would stop it there.
        var touch = cow.Node.Get<Collider>()!;
        touch.Enabled = false;
        await cow.Node.Get<FarmAnimal>()!.Figure.Go(place, Gait.Walk, Visit, ComeSeconds);
        touch.Enabled = true;
    }

    private async Task Blink()
    {
        for (var i = 0; i < 2 * Blinks; i++)
        {
            heapPoopOutline.IsSwitchedOn = i % 2 == 0;
            await Pause(BlinkSeconds);
        }
    }

    private void Count(Drop drop)
    {
        if (drop.IsRight)
            Hit();
    }

    /// <summary>The lowest ones lie in front.</summary>
    private void Insert(LoosePiece piece)
    {
        var poop = piece.Node.Get<Dung>()!;
        poop.Figure.SortingOrder = LowestOrder - heap.Pieces.Count;
        poop.Cry("surprise");
        SoundLoader.PlaySfxFromKey(E0961_SoundKey.d0262_04_smalldown);
        insertParticle.PlayOnce(poop.Node.Position);
        _heaped++;
    }
}
