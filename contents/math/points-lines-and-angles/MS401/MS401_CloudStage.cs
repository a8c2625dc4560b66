namespace Tovana.Contents.Math.MS401;

/// <summary>After the rain: clouds float in the sky and look like something.</summary>
public sealed class MS401_CloudStage : MatchStage
{
    private const float Float = 16, FloatSeconds = 1.8f, SizeInHand = 1.25f;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (i, cloud) in outlines.Index())
            cloud.Node.MoveBy(new(0, i % 2 == 0 ? Float : -Float), FloatSeconds).Ease(Ease.InOutSine).BackAndForth();
        foreach (var piece in choices.Select(static choice => choice.Get<LoosePiece>()!))
        {
            piece.ChangesInHand(SizeInHand);
            piece.Sounds(MS401_SoundKey.mn614_01_pop, MS401_SoundKey.mn614_01_pop);
        }
    }

    /// <summary>The hand takes what lies in the middle of those that are left.</summary>
    protected override IEnumerable<Move> NextMoves() =>
        MiddlePiece.Of(choices.Select(static choice => choice.Get<LoosePiece>()!)) is { } middle ? ((IKnowsNextMoves)places[answers.IndexOf(middle)]).NextMoves() : [];

    protected override void Finish() => outlines.ForEach(static cloud => cloud.LoseLine());

    protected override void Fit() => SoundLoader.PlaySfxFromKey(MS401_SoundKey.c0262_07_bigdown);
}
