namespace Tovana.Contents.Coding.C1063;

/// <summary>A miner tries out the new hammer, and jewels rain down.</summary>
public sealed class C1063_MinerStage : StageBase
{
    private const float BlowSeconds = 0.9f, FallSeconds = 0.7f, ApartSeconds = 0.08f, RainSeconds = 2, DanceSeconds = 2;

    public SkeletonRenderer miner = null!, dwarf = null!;

    /// <summary>They lie where they will have fallen.</summary>
    public IReadOnlyList<Node> jewels = [];

    protected override void OnCreate()
    {
        foreach (var jewel in jewels)
            jewel.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        miner.Hold(Pictures.Get("hammer"), 140);
        miner.State.Set(0, "hammer", loop: true);
        await Pause(BlowSeconds);
        SoundLoader.PlaySfxFromKey(C1063_SoundKey.mm501_rain_3);
        foreach (var jewel in jewels)
        {
            jewel.IsSwitchedOn = true;
            jewel.MoveTo(jewel.Position, FallSeconds).From(jewel.Position with { Y = 640 }).Ease(Ease.OutBounce);
            await Pause(ApartSeconds);
        }
        miner.Hold(null);
        miner.State.Set(0, "clear", loop: true);
        await Pause(RainSeconds - (jewels.Count * ApartSeconds));
        dwarf.State.Set(0, "talk", loop: true);
        await Say(C1063_SoundKey.kr_c1063_ch_ma_01_4);
        dwarf.State.Set(0, "dance", loop: true);
        await Pause(DanceSeconds);
        CompleteStage();
    }
}
