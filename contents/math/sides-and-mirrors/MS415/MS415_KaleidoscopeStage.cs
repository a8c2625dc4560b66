namespace Tovana.Contents.Math.MS415;

/// <summary>Jewels hop into a tube with mirrors, and the child turns it as long as it likes.</summary>
public sealed class MS415_KaleidoscopeStage : TryOutStage
{
    private const float HopHeight = 260, HopSeconds = 0.6f, BetweenHops = 0.3f, NearSeconds = 1, SizeInTube = 0.6f;

    public SkeletonRenderer fairy = null!;

    /// <summary>What is seen first, with the tube and the jewels in it, and then what one sees in the tube.</summary>
    public Node outside = null!, inside = null!;

    /// <summary>Closes the tube as soon as the jewels are in it.</summary>
    public Node lid = null!;
    public Node[] jewels = [];
    public TurnInput wheel = null!;

    /// <summary>What turns with the wheel, and how fast it does.</summary>
    public (Node Disc, float Speed)[] discs = [];

    protected override string Reminder => MS415_SoundKey.kr_mn452_na_01_a;

    protected override async Task Run()
    {
        wheel.OnTurn += angle =>
        {
            foreach (var (disc, speed) in discs)
                disc.LocalAngles = new(0, 0, angle * speed);
        };
        wheel.OnLetGo += EndTry;
        await Say(MS415_SoundKey.kr_ms415_na4_15_01);
        fairy.State.PlayOnce("correct");
        var said = SoundLoader.PlayFromKey(MS415_SoundKey.kr_ms415_fch7_03_02);
        foreach (var jewel in jewels)
            HopIn(jewel).Forget();
        await Pause(MathF.Max(said, HopSeconds + (BetweenHops * jewels.Length)));
        lid.IsSwitchedOn = true;
        lid.Pulse(1.15f);
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.mm412_03_complete_02);
        await Say(MS415_SoundKey.kr_ms415_fch7_05_02);
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.c0761_cloth4_1);
        inside.ExFadeActive(true, NearSeconds);
        await Pause(NearSeconds);
        outside.IsSwitchedOn = false;
        inside.Effect(Particles.Stars, order: 60).PlayOnce(wheel.Node.Position);
        GiveTask(MS415_SoundKey.kr_ms415_fch7_06_02);
        ShowHow();
    }

    protected override void OnCreate() => inside.IsSwitchedOn = lid.IsSwitchedOn = false;

    protected override Task Leave() => Say(MS415_SoundKey.Goodbye);

    private async Task HopIn(Node jewel)
    {
        await Pause(BetweenHops * jewels.IndexOf(jewel));
        jewel.JumpTo(lid.Position, HopHeight, HopSeconds);
        jewel.ScaleTo(SizeInTube, HopSeconds);
        await Pause(HopSeconds);
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.ms609_jewel_drag_01);
        jewel.IsSwitchedOn = false;
    }
}
