namespace Tovana.Contents.Math.MO676;

/// <summary>A tiger sneaks up, and a rope comes down.</summary>
public sealed class MO676_Intro : FennikArithmeticIntro
{
    private const float LookSeconds = 1, RopeSeconds = 1.5f;

    /// <summary>Who is surprised.</summary>
    public IReadOnlyList<SkeletonRenderer> children = [];

    public Node rope = null!;

    public override async Task GameStart()
    {
        await Pause(LookSeconds);
        var seconds = SoundLoader.PlayFromKey(firstNarration);
        anim.State.Set(0, "walk", loop: true);
        anim.Node.MoveLocalTo(goal, seconds).Ease(Ease.Linear).OnComplete(() => anim.State.Set(0, "idle", loop: true));
        await Pause(seconds);
        foreach (var child in children)
            child.State.PlayOnce("surprise");
        rope.MoveLocalYTo(0, RopeSeconds);
        await Say(secondNarration);
    }
}
