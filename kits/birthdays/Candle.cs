namespace Tovana.Modules.Birthdays;

/// <summary>A candle stretches a little before it comes out of its box.</summary>
internal sealed class Candle : StretchingPiece
{
    protected override Vector3 MostStretch => new(0.1f, 0.3f, 0);

    protected override float PullOut => 50;

    /// <summary>Only towards the cake does it come out of its box; whoever pulls elsewhere, or too little, has taken none.</summary>
    protected override bool IsStuck => IsInBox;

    /// <summary>Whether the finger has only pulled at it.</summary>
    public bool IsInBox => IsStretched;

    protected override float PullOf(Vector2 way) => Home.X < 0 ? way.X : -way.X;

    protected override void ComeOut() { }
}
