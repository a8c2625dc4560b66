namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>A number that is part of a sum, or one of its digits.</summary>
public sealed class TrovikNumberQuestionBox : NumberBox;
