namespace Tovana.Contents.Math.MS401;

/// <summary>After the rain: clouds float in the sky and look like something.</summary>
public sealed class MS401_CloudStage : MatchStage
{
    private const float Float = 10, FloatSeconds = 1;

    protected override float FillSeconds => 0.8f;

    /// <summary>All of them are named at the end, which comes at once.</summary>
    protected override bool NamesLast => false;

    /// <summary>One still sees it from as near as the shapes at last.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        RainView.StayNear();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (i, cloud) in outlines.Index())
            cloud.Node.MoveBy(new(0, i % 2 == 0 ? Float : -Float), FloatSeconds).Ease(Ease.Linear).BackAndForth();
        foreach (var piece in choices.Select(static choice => choice.Get<LoosePiece>()!))
            piece.Sounds(MS401_SoundKey.mn614_01_pop, MS401_SoundKey.mn614_01_pop);
    }

    protected override Task Finish()
    {
        outlines.ForEach(static cloud => cloud.LoseLine());
        return Task.CompletedTask;
    }

    protected override void Fit() => SoundLoader.PlaySfxFromKey(MS401_SoundKey.c0262_07_bigdown);
}
