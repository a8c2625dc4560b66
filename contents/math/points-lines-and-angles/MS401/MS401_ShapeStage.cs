namespace Tovana.Contents.Math.MS401;

/// <summary>Lines have become shapes.</summary>
public sealed class MS401_ShapeStage : MatchStage
{
    protected override void Fit() => Patter.Play(MS401_SoundKey.mn614_01_pop, after: 0.25f, apart: 0.13f, Visit).Forget();
}
