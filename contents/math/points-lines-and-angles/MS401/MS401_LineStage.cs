namespace Tovana.Contents.Math.MS401;

/// <summary>Lines of raindrops lie wherever the child puts them, each with its own ends.</summary>
public sealed class MS401_LineStage : PlacingStage
{
    protected override async Task Become(LoosePiece piece)
    {
        Burst(piece.Node);
        Patter.Play(MS401_SoundKey.Drip, after: 0.3f, apart: 0.1f, Visit).Forget();
        await piece.Node.Get<MS401_Line>()!.Grow();
        SoundLoader.PlaySfxFromKey(MS401_SoundKey.c0761_cloth5_4);
    }

    protected override string NameOf(LoosePiece piece) => piece.Node.Get<MS401_Line>()!.Kind switch
    {
        LineKind.Segment => MS401_SoundKey.Segment,
        LineKind.Ray => MS401_SoundKey.Ray,
        _ => MS401_SoundKey.Straight,
    };
}
