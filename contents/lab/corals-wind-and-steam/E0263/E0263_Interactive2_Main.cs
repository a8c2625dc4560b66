namespace Tovana.Contents.Exp.E0263;

/// <summary>The child leads the detective along a trail to a door. On the way a flower dances, and a cat gets up and sits down elsewhere.</summary>
public sealed class E0263_Interactive2_Main : ULVITraceStageBase
{
    private const float AtFlower = 0.22f, AtCat = 0.55f;

    /// <summary>Rides on the handle of the line, and moves only while the child leads him.</summary>
    public SkeletonRenderer charQAni = null!;
    public SkeletonRenderer flowerAni = null!, catAni = null!;

    /// <summary>Where the cat goes.</summary>
    public Vector2 catPlace;
    public Doorway door = null!;
    public ParticleSystem completEffect = null!;

    private float _x;

    /// <summary>Where the child lets go of him, he waits.</summary>
    public E0263_Interactive2_Main() => (playOnDrag, useCancel) = (E0263_SoundKey.marimba, false);

    protected override void OnCreate()
    {
        base.OnCreate();
        charQAni.TimeScale = 0;
        catAni.State.Set(0, "sit", loop: true);
        traceInput.OnReach(AtFlower, () =>
        {
            SoundLoader.PlaySfxFromKey(E0263_SoundKey.leaf);
            flowerAni.State.PlayOnce("dance");
        });
        traceInput.OnReach(AtCat, () => MoveCat().Forget());
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        charQAni.TimeScale = traceInput.IsHeld ? 1 : 0;
        var way = charQAni.Node.Position.X - _x;
        _x += way;
        // He looks where he goes.
        if (MathF.Abs(way) > 1)
            charQAni.Skeleton.ScaleX = MathF.Sign(way);
    }

    protected override Task Tell() => Say(E0263_SoundKey.kr_E0263_bi_03);

    protected override async Task Result()
    {
        completEffect.PlayOnce(door.Node.Position);
        charQAni.TimeScale = 1;
        charQAni.State.PlayOnce("clear");
        await Say(E0263_SoundKey.smalldown);
        await Pause(0.5f);
        await Say(E0263_SoundKey.kr_E0263_Q_04);
        await Pause(1);
        await Say(E0263_SoundKey.dingdong);
        SoundLoader.StopBGM();
    }

    private async Task MoveCat()
    {
        SoundLoader.PlaySfxFromKey(E0263_SoundKey.cat);
        await catAni.Go(new(catPlace, 0), Gait.Walk, Visit);
        catAni.State.Set(0, "sit", loop: true);
    }
}
