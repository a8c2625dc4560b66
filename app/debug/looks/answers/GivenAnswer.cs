namespace Tovana.SchoolDebug.Looks;

/// <summary>An answer that a child may give, and what came of it.</summary>
/// <param name="Stage">Counted from 1.</param>
/// <param name="Task">What was said before it.</param>
/// <param name="Reply">Whether it counted, and what was said to it.</param>
internal sealed record GivenAnswer(int Stage, string Task, string Does, string Whom, string Reply);
