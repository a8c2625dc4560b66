namespace Tovana.Contents.Coding.C0763;

/// <summary>A model: it strides slowly, and puts on what lies at the end of the catwalk.</summary>
public sealed class C0763PawnController : MakePathBasePawnController
{
    private static readonly string[] s_poses = ["greeting", "turn", "wink", "dance"];

    /// <summary>How long it stands still where the catwalk stops, and before it poses.</summary>
    public float failAnimationDelay = 1, clearStandTime = 1;

    /// <summary>How fast it moves its legs.</summary>
    public float moveAnimationSpeed = 0.5f;

    /// <summary>Puts on the thing that it went for.</summary>
    public Action<SkeletonRenderer> dress = static _ => { };

    public override async Task Go(Walk walk, CancellationToken token)
    {
        figure!.State.TimeScale = moveAnimationSpeed;
        await base.Go(walk, token);
        figure.State.TimeScale = 1;
        if (!walk.IsWhole)
            await Wait.Seconds(failAnimationDelay, token);
    }

    public override void Cheer()
    {
        dress(figure!);
        figure!.State.Set(0, "stand", loop: true);
        Pose().Forget();
    }

    private async Task Pose()
    {
        await Wait.Seconds(clearStandTime, Lifetime.Token);
        figure!.State.PlayOnce(s_poses.ExPick(), then: "smile");
    }
}
