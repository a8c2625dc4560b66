/*
 * Moves the chick through the crossing: walking in, hopping, sinking and flying back, each as a
 * task that ends with its motion. The waits share one cancellation source, linked to the
 * component's lifetime, so EndWay stops whichever of them is running. That stop is final, because
 * the source is made once and kept.
 */
namespace Tovana.Contents.Math.MO430;

/// <summary>The chick that has to cross the water.</summary>
public sealed class MO430_Dozo : Component
{
    private const float WalkSeconds = 2, JumpHeight = 220, FlyHeight = 340, JumpSeconds = 0.8f, SinkSeconds = 1, SmileSeconds = 1.5f, Depth = 420;

    private CancellationTokenSource? _way;

    /// <summary>Where it waits.</summary>
    public Vector2 startingPoint;

    private SkeletonRenderer Figure => Node.Get<SkeletonRenderer>()!;

    private CancellationTokenSource Way => _way ??= CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token);

    public void Play(string animation) => Figure.State.Set(0, animation, loop: true);

    public void PlayOnce(string animation) => Figure.State.PlayOnce(animation);

    /// <summary>The story is over, also in its middle: no more jumps and splashes.</summary>
    public void EndWay() => Way.Cancel();

    public Task MoveToStartingPoint() => Figure.Go(Node.Parent!.ToWorld(new(startingPoint, 0)), Gait.Walk, Way.Token, WalkSeconds);

    public Task Smile()
    {
        PlayOnce("smile");
        return Wait.Seconds(SmileSeconds, Way.Token);
    }

    public async Task Jump(Vector2 goal)
    {
        // Throws before the sound and the animation; without it, a jump asked for after EndWay
        // would still be heard and change the pose.
        Way.Token.ThrowIfCancellationRequested();
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.mo408_character_jump_2);
        Play("jump");
        await Node.JumpTo(goal, JumpHeight, JumpSeconds).Finished(Way.Token);
        Play("idle");
    }

    /// <summary>Goes down with the stone below it.</summary>
    public async Task Sink()
    {
        Play("surprise");
        // Started but not yet awaited, so that the first splash falls half a second into the fall;
        // the await below covers the other half.
        var sinking = Node.MoveBy(new(0, -Depth), SinkSeconds).Ease(Ease.InQuad).Finished(Way.Token);
        await Wait.Seconds(SinkSeconds / 2, Way.Token);
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.mo410_watersplash_3);
        await sinking;
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.mm402_11_splash02);
    }

    /// <summary>Flies back to where it came from.</summary>
    public async Task GoBack()
    {
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.mo680_03_birdfly);
        Play("fly");
        // Negating turns the figure round whichever way it faces, and the kept value turns it back
        // after landing.
        var ahead = Figure.Skeleton.ScaleX;
        Figure.Skeleton.ScaleX = -ahead;
        await Node.JumpTo(startingPoint, FlyHeight, 1).Finished(Way.Token);
        Figure.Skeleton.ScaleX = ahead;
        Play("sad");
    }
}
