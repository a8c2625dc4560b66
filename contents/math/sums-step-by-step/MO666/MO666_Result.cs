namespace Tovana.Contents.Math.MO666;

/// <summary>The winner walks home through the valley.</summary>
public sealed class MO666_Result : FennikArithmeticResult
{
    private const float WalkSeconds = 4;

    /// <summary>Where the walk ends.</summary>
    public Vector2 animMovTr;

    /// <summary>What it gets there.</summary>
    public Picture? treat;

    protected override async Task PlayClear()
    {
        var hero = clearAnim[0].Figure;
        await hero.Go(clearRoot.ToWorld(new Vector3(animMovTr, 0)), Gait.Walk, Lifetime.Token, WalkSeconds);
        if (treat is not null)
            hero.Hold(treat);
        await base.PlayClear();
    }
}
