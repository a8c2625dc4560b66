namespace Tovana.Contents.Math.Fennik;

/// <summary>10 - 7: the 10 falls into 7 and 3. The 7 is taken away, and 3 are left.</summary>
public sealed class FennikMinusMathType11 : SplitOffQuestion
{
    protected override int PartOf(MathQuestion question) => question.Second;

    /// <summary>To many a child, "one and zero" is a ten.</summary>
    protected override string WhyTooMuch(NumberBox number, string typed) => typed == "10" ? KeypadGameSound.OneNotTen : base.WhyTooMuch(number, typed);
}
