namespace Tovana.Contents.Social.SE606.Scripts;

/// <summary>A car drives through a puddle, and wets whoever stands behind the fence.</summary>
public sealed class CarStage : SE606_Stage
{
    private const float PassSeconds = 1.6f, Away = 1700, LookSeconds = 1, SecondsBetween = 0.5f, ReadySeconds = 1, StartSeconds = 1;

    public SkeletonRenderer car = null!;
    public Node puddle = null!;

    /// <summary>Mud on the hero.</summary>
    public List<Node> spots = [];

    private ParticleSystem _splash = null!;

    /// <summary>The first words are an example.</summary>
    protected override bool RepeatsExample => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        _splash = Node.Effect(Particles.Splash, order: 50);
        spots.ForEach(static spot => spot.IsSwitchedOn = false);
    }

    protected override async Task Happen()
    {
        await Pause(LookSeconds);
        await Say(SE606_SoundKey.narr_1_0);
        await Pause(SecondsBetween);
        // One hears it before it comes into sight.
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.carEngineOn);
        await Pause(SecondsBetween);
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.carReady);
        await Pause(ReadySeconds);
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.carStart);
        await Pause(StartSeconds);
        car.State.Set(0, "move", loop: true);
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.carPass);
        car.Node.MoveXTo(-Away, PassSeconds).Ease(Ease.Linear);
        var way = car.Node.Position.X - puddle.Position.X;
        await Pause(PassSeconds * way / (car.Node.Position.X + Away));
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.splash);
        _splash.PlayOnce(puddle.Position);
        foreach (var spot in spots)
            spot.PopUp();
        hero.State.PlayOnce("surprise");
        await LookAtFace(SE606_SoundKey.boy_narr_0, SlowSeconds);
    }

    protected override async Task GoOn()
    {
        hero.Node.ShakePlace(new(16, 0));
        foreach (var spot in spots)
            spot.ExFadeActive(false, 0.5f);
        await base.GoOn();
    }
}
