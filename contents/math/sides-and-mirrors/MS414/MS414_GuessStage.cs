namespace Tovana.Contents.Math.MS414;

/// <summary>The child says first which half the mirror will show.</summary>
public sealed class MS414_GuessStage : MS414_Stage
{
    private const float GrowSeconds = 0.4f, LaidSize = 0.8f;

    /// <summary>The cloth on which the child lays its answer.</summary>
    public DropPlace cloth = null!;

    /// <summary>The keys of why each piece is wrong, in their order; the right one has none.</summary>
    public string[] reasons = [];

    protected override Task Run()
    {
        cloth.Takes = piece => ReasonOf(piece).Length == 0;
        foreach (var piece in pieces)
            piece.Tapped += _ => Tap(piece);
        return base.Run();
    }

    protected override void Judge(Drop drop)
    {
        if (drop.IsRight)
            Accept(drop.Piece);
        else
            Refuse(ReasonOf(drop.Piece));
    }

    /// <summary>Whoever only taps an answer has chosen it, too.</summary>
    private void Tap(LoosePiece piece)
    {
        if (ReasonOf(piece) is { Length: > 0 } reason)
        {
            piece.Node.SayNo();
            Refuse(reason);
            return;
        }
        piece.Settle(cloth);
        Accept(piece);
    }

    private void Accept(LoosePiece piece)
    {
        SoundLoader.PlaySfxFromKey(MS414_SoundKey.mn619_exampledrop_5);
        piece.Node.ScaleTo(LaidSize, GrowSeconds);
        foreach (var other in pieces.Except([piece]))
            other.Node.ExFadeActive(false, GrowSeconds);
        Praise(cloth.Node);
        Uncover().Forget();
    }

    private string ReasonOf(LoosePiece piece) => reasons[pieces.IndexOf(piece)];
}
