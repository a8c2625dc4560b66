namespace Tovana.Modules.Birthdays;

/// <summary>A candle stretches a little before it comes out of its box.</summary>
internal sealed class Candle : StretchingPiece
{
    protected override Vector3 MostStretch => new(0.1f, 0.3f, 0);

    protected override float PullOut => 50;

    protected override void ComeOut() { }
}
