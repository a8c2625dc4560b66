namespace Tovana.Contents.Math.MS414;

/// <summary>The child says first which half the mirror will show.</summary>
public sealed class MS414_GuessStage : MS414_Stage
{
    private const float GrowSeconds = 0.4f, LaidSize = 0.8f, Above = 900, ComingSeconds = 2;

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

    protected override void OnCreate()
    {
        base.OnCreate();
        board.LocalPosition += new Vector3(0, Above, 0);
    }

    /// <summary>The board comes down on the table.</summary>
    protected override Task Appear()
    {
        board.MoveBy(new(0, -Above), ComingSeconds);
        return Pause(ComingSeconds);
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
        piece.Node.ScaleTo(LaidSize, GrowSeconds);
        foreach (var other in pieces.Except([piece]))
            other.Node.ExFadeActive(false, GrowSeconds);
        Praise(cloth.Node, MS414_SoundKey.mn619_exampledrop_5);
        Uncover().Forget();
    }

    private string ReasonOf(LoosePiece piece) => reasons[pieces.IndexOf(piece)];
}
