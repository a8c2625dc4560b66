namespace Tovana.Contents.Exp.E1362;

/// <summary>The ice cracks, and four eggs lie in the cold. The child brings each onto the feet of a penguin father.</summary>
public sealed class E1362_PengEggStage : StageBase
{
    private const float Shake = 14, ShakeSeconds = 0.5f, LookSeconds = 0.8f, BeforePraise = 0.5f, CrackSeconds = 1, MusicSeconds = 1, JoltSeconds = 0.1f;

    /// <summary>The floe jolts up first, and then it rises.</summary>
    private static readonly Vector2 s_jolt = new(0, 17), s_rise = new(0, 142);

    private readonly MissHelp _help = new();
    private int _saved;

    public IReadOnlyList<LoosePiece> eggs = [];
    public IReadOnlyList<SkeletonRenderer> fathers = [];

    /// <summary>The floe with all that is on it, and what opens in its ice.</summary>
    public Node ground = null!, crack = null!;

    protected override void OnCreate()
    {
        crack.IsSwitchedOn = false;
        ground.LocalPosition -= new Vector3(s_jolt + s_rise, 0);
    }

    protected override async Task Run()
    {
        foreach (var egg in eggs)
        {
            egg.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1362_SoundKey.c0262_01_waterpop);
            egg.Dropped += Warm;
            egg.Slipped += drop => SendBack(drop.Place is null ? E1362_SoundKey.kr_E1362_bi_19 : E1362_SoundKey.kr_E1362_bi_20);
        }
        SoundLoader.PlayBgm(E1362_SoundKey.BGM001);
        await Pause(MusicSeconds);
        await ground.MoveBy(s_jolt, JoltSeconds).Finished(Visit);
        crack.PopUp(CrackSeconds);
        SoundLoader.PlaySfxFromKey(E1362_SoundKey.IceCracks);
        foreach (var egg in eggs)
            egg.Node.ShakePlace(new(Shake, 0), ShakeSeconds);
        await Task.WhenAll(ground.MoveBy(s_rise, CrackSeconds).Finished(Visit), Say(E1362_SoundKey.kr_E1362_black_05));
        await Pause(CrackSeconds);
        GiveTask(E1362_SoundKey.kr_E1362_black_06);
        ShowHow();
        await Wait.Until(() => eggs.All(static egg => egg.Place is not null), Visit);
        CloseTurn();
        await Celebrate();
        CompleteStage();
    }

    private void Warm(Drop drop)
    {
        SoundLoader.PlaySfxFromKey(E1362_SoundKey.Join);
        Hit();
        fathers.First(father => drop.Place!.Node.IsBelow(father.Node)).State.PlayOnce("correct");
        if (++_saved % 2 != 0 || _saved == eggs.Count)
            return;
        GoOn(async () =>
        {
            await Pause(BeforePraise);
            await Say(Game.Random.Pick([E1362_SoundKey.kr_E1362_bi_16, E1362_SoundKey.kr_E1362_bi_17, E1362_SoundKey.kr_E1362_bi_18]));
        }).Forget();
    }

    /// <summary>On the ice, or before a father who has one, an egg only glides home. Now and then the child hears where it belongs.</summary>
    private void SendBack(string why)
    {
        SoundLoader.PlaySfxFromKey(E1362_SoundKey.Down);
        _help.Offer(why);
    }

    private async Task Celebrate()
    {
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(E1362_SoundKey.GameClear);
        Node.Effect(Particles.Clear).PlayOnce();
        foreach (var father in fathers)
            father.State.Set(0, "smile", loop: true);
        await Pause(LookSeconds);
        await Say(E1362_SoundKey.kr_E1362_bi_22);
        await Pause(LookSeconds);
        SoundLoader.StopBGM();
    }
}
