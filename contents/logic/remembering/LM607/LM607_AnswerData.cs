namespace Tovana.Contents.Logic.LM607;

/// <summary>A question: one toy for several friends, or several toys for one friend.</summary>
/// <param name="Players">Who comes back.</param>
/// <param name="Toys">What lies on the bench.</param>
public sealed record LM607_AnswerData(string Question, Player[] Players, Toy[] Toys);
