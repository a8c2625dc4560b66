namespace Tovana.Contents.Exp.E0963;

/// <summary>The child drives a truck full of dung from the farm to the gas factory. Whoever stands beside the road is glad to see it.</summary>
public sealed class E0963_Stage04 : StageBase, IShowsOnCard
{
    private const float LookSeconds = 1, SecondsToHonk = 0.5f, HonkSeconds = 1.5f, Bump = 5, BumpSeconds = 0.09f;

    public TraceInput traceInput = null!;
    public IReadOnlyList<SkeletonRenderer> animals = [];

    /// <summary>Waits at the gas factory.</summary>
    public SkeletonRenderer bimo = null!;
    public ParticleSystem completeParticle = null!;
    public Noise motor = null!;

    private Tween? _drive;

    private Node Truck => traceInput.TracePainter.BrushObject.Find<SpriteRenderer>()!.Node;

    Node? IShowsOnCard.OnCard => traceInput.TracePainter.BrushObject;

    protected override void OnCreate()
    {
        traceInput.Sing(E0963_SoundKey.e0263_09_marimba);
        foreach (var (i, animal) in animals.Index())
        {
            traceInput.OnReach((i + 0.7f) / (animals.Count + 0.4f), () => animal.State.PlayOnce("jump"));
            animal.Node.Area(new(150, 130), new(0, 60));
            // It may jump already.
            WhenTapped(animal.Node, () =>
            {
                SoundLoader.PlaySfxFromKey(E0963_SoundKey.c0262_01_waterpop);
                animal.State.PlayOnce("jump");
            });
        }
        traceInput.AsksToGoOn(this, OnNoReactionGuideStart);
        traceInput.OnGeometryStart += Drive;
        traceInput.OnUpBrshObject += Stand;
        traceInput.OnLeftLine += () => traceInput.Call(E0963_SoundKey.NotOnTheGrass);
    }

    protected override async Task Run()
    {
        var isThere = false;
        traceInput.OnAllGeometryFinish += () => isThere = true;
        GiveTask(E0963_SoundKey.DriveMyTruck);
        ShowHow();
        await Wait.Until(() => isThere, Visit);
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.d0262_04_smalldown);
        completeParticle.PlayOnce(traceInput.TracePainter.BrushObject.Position);
        await Pause(LookSeconds);
        bimo.State.PlayOnce("greeting");
        await Say(E0963_SoundKey.HereYouAre);
        await Pause(SecondsToHonk);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.ld409_04_horn_04);
        await Pause(HonkSeconds);
        SoundLoader.StopBGM(0.5f);
        CompleteStage();
    }

    /// <summary>It shakes on the road, and is heard, as long as the child holds it.</summary>
    private void Drive()
    {
        motor.Begin(E0963_SoundKey.Truck);
        _drive?.Kill();
        _drive = Truck.MoveLocalYTo(Bump, BumpSeconds).From(0).BackAndForth();
    }

    private void Stand()
    {
        motor.Fade(Lifetime.Token).Quietly();
        _drive?.Kill();
        Truck.LocalPosition = Truck.LocalPosition with { Y = 0 };
    }
}
