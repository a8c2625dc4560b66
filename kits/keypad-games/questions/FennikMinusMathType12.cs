namespace Tovana.Contents.Math.Fennik;

/// <summary>13 - 5: the 13 falls into 10 and 3. From the 10, 5 are taken away, and the 3 join what is left.</summary>
public sealed class FennikMinusMathType12 : SplitOffQuestion
{
    protected override int PartOf(MathQuestion question) => 10;
}
