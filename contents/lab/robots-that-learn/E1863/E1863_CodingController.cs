namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>The robot goes from apple to apple with its new arm, and does to each what the frame that is meant for it says.</summary>
public sealed class E1863_CodingController : ThingByThingStage, IShowsOnCard
{
    /// <summary>How far beside its feet the robot raises its arm.</summary>
    public const float ArmAside = 55;

    private const float WalkSpeed = 260, WorkSeconds = 2.6f, GripSeconds = 0.25f, ThrowSeconds = 0.5f, LookSeconds = 0.6f, CheerSeconds = 1.2f;

    public SkeletonRenderer RobotAni = null!;
    public HarvestArm arm = null!;

    /// <summary>Goes behind the robot, and takes what it picks.</summary>
    public Node cart = null!;

    /// <summary>Who tells what to do.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>Where the robot begins, and where it is done.</summary>
    public Vector3 StartRT, EndRT;

    /// <summary>The keys of what is said before the task, and in the end.</summary>
    public string shows = "", clear = "";

    /// <summary>Whether the robot shows first what its arm can do.</summary>
    public bool showsArm;

    private ParticleSystem _puff = null!, _stars = null!;
    private int _picked;

    Node? IShowsOnCard.OnCard => RobotAni.Node;

    /// <summary>Whether there are frames enough: then only the apple on one of them has to be changed.</summary>
    private bool HasManyFrames => Frames.Count() >= answer.Count;

    /// <summary>The child may build again while one still hears why it was wrong.</summary>
    protected override bool TellsMeanwhile => true;

    /// <summary>There may be no block that the robot never needs.</summary>
    protected override bool IsSolved => base.IsSolved && codingController.RootBlock.Blocks.Count == answer.Count;

    protected override bool KeepsMistakes => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_puff, _stars) = (Node.Effect(Particles.Puff, order: 60), Node.Effect(Particles.Clear, order: 60));
        RobotAni.Node.Position = StartRT;
    }

    protected override Task Appear() => Task.WhenAll(Pause(LookSeconds), Say(shows), showsArm ? ShowArm() : Task.CompletedTask);

    protected override bool Fits(Enum condition, Node thing) => condition.Equals(Apple(thing).ObjectType);

    protected override float Meet(Node thing)
    {
        var to = StartRT with { X = thing.Position.X - ArmAside };
        var seconds = MathF.Max(0.2f, (to - RobotAni.Node.Position).Length() / WalkSpeed);
        RobotAni.Go(to, Gait.Walk, Visit, seconds).Forget();
        return seconds;
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var (apple, tool) = (Apple(Thing!), (eCodingType)block.Command);
        await Task.WhenAll(EnterCommandBlock(block, WorkSeconds, run), Work(tool, apple, run));
        return tool == apple.Needs;
    }

    protected override async Task Succeed()
    {
        await RobotAni.Go(EndRT, Gait.Walk, Visit);
        SoundLoader.PlaySfxFromKey(E1863_SoundKey.mn509_01_clear);
        _stars.PlayOnce(RobotAni.Node.Position + new Vector3(0, 120, 0));
        RobotAni.State.Set(0, "smile", loop: true);
        friend.State.PlayOnce("clap");
        await Say(clear);
        await Pause(CheerSeconds);
        CompleteStage();
    }

    protected override Task Fail()
    {
        SoundLoader.PlaySfxFromKey(E1863_SoundKey.c0362_11_fail_02);
        RobotAni.State.Set(0, "wrong", loop: true);
        if (Thing is null)
            return Explain(E1863_SoundKey.OneTooMany);
        return Explain((Apple(Thing).ObjectType, Tool) switch
        {
            _ when FrameFault.Length > 0 => FrameFault,
            (Ripeness.Ripe, null) => HasManyFrames ? E1863_SoundKey.RedIsMissing : E1863_SoundKey.NoFrameForRipe,
            (_, null) => HasManyFrames ? E1863_SoundKey.GreenIsMissing : E1863_SoundKey.kr_e1863_ppi_39,
            (Ripeness.Ripe, _) => Misses % 2 == 1 ? E1863_SoundKey.kr_e1863_ppi_30 : E1863_SoundKey.kr_e1863_ppi_29,
            _ => Misses % 2 == 1 ? E1863_SoundKey.kr_e1863_ppi_34 : E1863_SoundKey.kr_e1863_ppi_32,
        });
    }

    /// <summary>The robot is back at the start in a little cloud, and everything hangs on the trees again.</summary>
    protected override Task StartOver()
    {
        SoundLoader.PlaySfxFromKey(E1863_SoundKey.c0162_11_explode);
        _puff.PlayOnce(RobotAni.Node.Position + new Vector3(0, 100, 0));
        RobotAni.Node.Position = StartRT;
        RobotAni.State.Set(0, "idle", loop: true);
        _picked = 0;
        foreach (var thing in things)
            Apple(thing).Reset();
        return Pause(LookSeconds);
    }

    private static E1863_ObjectData Apple(Node thing) => thing.Get<E1863_ObjectData>()!;

    private async Task ShowArm()
    {
        var high = StartRT + new Vector3(ArmAside, 420, 0);
        foreach (var tool in new[] { eCodingType.Get_Block, eCodingType.Cut_Block })
        {
            await arm.Reach(high, tool, Visit);
            SoundLoader.PlaySfxFromKey(tool == eCodingType.Get_Block ? E1863_SoundKey.Grip : E1863_SoundKey.e1863_scissors);
            await arm.Close(tool, Visit);
            await arm.Return(Visit);
        }
        RobotAni.State.Set(0, "idle", loop: true);
    }

    /// <summary>Does what the tool is for, whether that is right or not.</summary>
    private async Task Work(eCodingType tool, E1863_ObjectData apple, CancellationToken run)
    {
        await arm.Reach(apple.GoalOf(tool), tool, run);
        SoundLoader.PlaySfxFromKey(tool == eCodingType.Get_Block ? E1863_SoundKey.e1863_fruit : E1863_SoundKey.e1863_scissors);
        await arm.Close(tool, run);
        if (tool == eCodingType.Cut_Block)
            apple.CutLeaf();
        else
            arm.Held = apple.AppleImage;
        await Wait.Seconds(GripSeconds, run);
        await arm.Return(run);
        if (tool == eCodingType.Get_Block)
            await PutIntoCart(apple, run);
        RobotAni.State.Set(0, "idle", loop: true);
    }

    private async Task PutIntoCart(E1863_ObjectData apple, CancellationToken run)
    {
        var image = apple.AppleImage;
        image.SetParent(cart);
        await image.JumpTo(cart.ToWorld(new((_picked++ * 44) - 44, 54, 0)), 70, ThrowSeconds).Finished(run);
        SoundLoader.PlaySfxFromKey(E1863_SoundKey.InCart);
    }
}
