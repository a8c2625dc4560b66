namespace Tovana.Contents.Math.MS401;

/// <summary>After the rain: clouds float in the sky and look like something.</summary>
public sealed class MS401_CloudStage : MatchStage
{
    private const float Float = 16, FloatSeconds = 1.8f;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (i, cloud) in outlines.Index())
            cloud.Node.MoveBy(new(0, i % 2 == 0 ? Float : -Float), FloatSeconds).Ease(Ease.InOutSine).BackAndForth();
    }
}
