using Tovana.Modules.RobotLessons;

namespace Tovana.Contents.Exp.E1862.Scripts;

/// <summary>The robot shows what it has learned: it keeps what is ripe, until all crates are full.</summary>
public sealed class E1862_AIScanStage : TestStage
{
    private const float FadeSeconds = 0.4f;

    /// <summary>By the names of the fruits.</summary>
    public Dictionary<string, DropPlace> crates = [];
    public CardTable table = null!;

    private ParticleSystem _cloud = null!;

    protected override bool IsOver => crates.Values.All(static crate => !crate.IsFree);

    protected override void OnCreate()
    {
        base.OnCreate();
        _cloud = Node.Effect(Particles.Puff, order: 70);
        foreach (var thing in things)
            thing.Node.Get<ClickableObject>()!.OnClick += (_, _) => GoTo(thing).Forget();
    }

    protected override Task Begin() => Task.WhenAll(table.Deal(Visit), Say(E1862_SoundKey.kr_e1862_bi_25));

    protected override async Task Answer(LessonCard thing)
    {
        table.Take(thing);
        // What lies in its crate isn't scanned again.
        thing.Node.Get<ClickableObject>()!.Enabled = false;
        if (thing.kind is Ripeness.Ripe)
            await Keep(thing, crates[thing.Node.Name]);
        else
            await LeaveOut(thing);
        await table.Deal(Visit);
    }

    /// <summary>The robot shakes its head, and the fruit is gone in a little cloud.</summary>
    private async Task LeaveOut(LessonCard thing)
    {
        robot.figure.State.PlayOnce("wrong");
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.c0162_11_explode);
        _cloud.PlayOnce(thing.Node.Position);
        await thing.Node.ExFadeActive(false, FadeSeconds).Finished(Visit);
        await Pause(FadeSeconds);
    }

    /// <summary>The robot stands behind what it scans.</summary>
    private Task GoTo(LessonCard thing)
    {
        var feet = robot.figure.Node.Position;
        return robot.figure.Go(feet with { X = thing.Node.Position.X }, Gait.Walk, Visit);
    }

    protected override async Task Finish()
    {
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.mn509_01_clear);
        robot.figure.State.Set(0, "dance", loop: true);
        await Say(E1862_SoundKey.kr_e1862_pam_16);
        await Pause(0.8f);
    }
}
