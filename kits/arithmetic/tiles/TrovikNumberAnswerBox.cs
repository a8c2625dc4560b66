namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>Where the answer to a sum appears, or one of its digits.</summary>
public class TrovikNumberAnswerBox : NumberBox
{
    /// <summary>Whether it turns up without being touched.</summary>
    public bool showAnswerAuto;
}
