namespace Tovana.Contents.Coding.C0064;

/// <summary>Vezo goes along the path, and at each thing he does what the child has told him.</summary>
public sealed class C0064Stage : ThingByThingStage, IShowsOnCard
{
    private const float Before = 135, WalkSpeed = 300, OutOfSight = 300, DeedSeconds = 1.3f, HopSeconds = 0.7f, HopHeight = 90, BendSeconds = 0.5f, CheerSeconds = 1;

    private static readonly Vector3 s_beak = new(36, 92, 0);

    /// <summary>The key of what he says when he has arrived.</summary>
    public string clear = "";

    public SkeletonRenderer vezo = null!;

    /// <summary>Who waits for him; null at home.</summary>
    public SkeletonRenderer? friend;

    /// <summary>Where he arrives.</summary>
    public Vector3 goal;

    private ParticleSystem _splash = null!, _stars = null!;
    private Vector3 _start;

    Node? IShowsOnCard.OnCard => vezo.Node;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_splash, _stars) = (Node.Effect(Particles.Splash), Node.Effect(Particles.Burst));
        OnlyScriptMoves(vezo);
        foreach (var look in things.SelectMany(static thing => thing.FindAll<Renderer>()))
            OnlyScriptMoves(look);
        _start = vezo.Node.LocalPosition;
        vezo.Node.LocalPosition -= new Vector3(OutOfSight, 0, 0);
        codingController.BlockPanel.Created += WatchFirstPlace;
    }

    protected override Task Appear() => vezo.Go(_start, Gait.Run, Visit);

    protected override bool Fits(Enum condition, Node thing) => condition.Equals(thing.Get<Find>()!.Kind);

    protected override float Meet(Node thing)
    {
        var to = thing.Position - new Vector3(Before, 0, 0);
        // Whoever has jumped over a puddle may have landed right before the next thing.
        var seconds = (to.X - vezo.Node.Position.X) / WalkSpeed;
        if (seconds <= 0)
            return 0;
        vezo.Go(to, Gait.Walk, Visit, seconds).Forget();
        return seconds;
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var find = Thing!.Get<Find>()!;
        await Task.WhenAll(EnterCommandBlock(block, DeedSeconds, run), block.Command is EBlock.Jump ? Jump(find, run) : Eat(find, run));
        return block.Command.Equals(find.Wants);
    }

    protected override async Task Succeed()
    {
        await vezo.Go(goal, Gait.Run, Visit);
        _stars.PlayOnce(goal + s_beak);
        SoundLoader.PlaySfxFromKey(C0064_SoundKey.lm601_04_clap_01);
        friend?.State.Set(0, "clear", loop: true);
        vezo.State.Set(0, "clear", loop: true);
        await Say(clear);
        await Pause(CheerSeconds);
        CompleteStage();
    }

    protected override Task Fail()
    {
        vezo.State.Set(0, "wrong", loop: true);
        return Explain(Thing!.Get<Find>()!.Kind == EFind.Puddle ? C0064_SoundKey.WetBeak : C0064_SoundKey.NoBerry);
    }

    /// <summary>He runs back, and new berries grow.</summary>
    protected override async Task StartOver()
    {
        await vezo.Go(_start, Gait.Run, Visit);
        foreach (var thing in things)
            thing.Get<Find>()!.Renew();
    }

    /// <summary>Only where a block comes from the palette: what was taken out of a frame goes away.</summary>
    private void WatchFirstPlace(PlavoCommandBlock block)
    {
        block.OnEndDragEvent += Bring;

        void Bring(PointerEvent pointer, DragEventObject dragged)
        {
            block.OnEndDragEvent -= Bring;
            if (FrameFor(block) is { } frame)
                block.Node.Position = frame.Node.Position;
        }
    }

    /// <summary>The frame of the thing that the child has given a block to. Given to him, it is for where it can be done, if nothing lies there yet.</summary>
    private Drisso_PlavoIfCommandBlock? FrameFor(PlavoCommandBlock block)
    {
        bool IsOn(Node thing) => thing.ExGetSeenArea()?.Contains(block.Node.Position.AsVector2()) == true;
        bool IsFor(Drisso_PlavoIfCommandBlock frame) => block.Command.Equals(things.First(thing => Fits(frame.currentIfType, thing)).Get<Find>()!.Wants);
        var frames = codingController.RootBlock.Blocks.OfType<Drisso_PlavoIfCommandBlock>();
        return things.FirstOrDefault(IsOn) is { } thing ? frames.First(frame => Fits(frame.currentIfType, thing))
            : IsOn(vezo.Node) ? frames.MinBy(frame => (frame.Blocks.Count, IsFor(frame) ? 0 : 1))
            : null;
    }

    private async Task Jump(Find find, CancellationToken run)
    {
        SoundLoader.PlaySfxFromKey(C0064_SoundKey.Hop);
        vezo.State.Set(0, "jump");
        await vezo.Node.JumpTo(find.Node.Position + new Vector3(Before, 0, 0), HopHeight, HopSeconds).Finished(run);
        vezo.State.Set(0, "idle", loop: true);
    }

    /// <summary>Whoever bites into a puddle gets wet.</summary>
    private async Task Eat(Find find, CancellationToken run)
    {
        vezo.State.PlayOnce("eat");
        if (find.Kind == EFind.Berry)
        {
            await find.Eat(vezo.Node.Position + s_beak, run);
            return;
        }
        await Wait.Seconds(BendSeconds, run);
        SoundLoader.PlaySfxFromKey(C0064_SoundKey.Splash);
        _splash.PlayOnce(find.Node.Position);
    }
}
