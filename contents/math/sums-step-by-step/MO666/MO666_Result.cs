namespace Tovana.Contents.Math.MO666;

/// <summary>The winner walks home through the valley.</summary>
public sealed class MO666_Result : FennikArithmeticResult
{
    private const float WalkSeconds = 4;

    /// <summary>Where the walk ends.</summary>
    public Vector2 animMovTr;

    protected override async Task PlayClear()
    {
        var hero = clearAnim[0].Figure;
        hero.State.Set(0, "Walk", loop: true);
        await hero.Node.MoveLocalTo(animMovTr, WalkSeconds).Ease(Ease.Linear).Finished(Lifetime.Token);
        await base.PlayClear();
    }
}
