namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>A step of a script that solves a task: a command, what is chosen for it, and what lies in its frame.</summary>
public sealed record ScriptStep(int Command, int Choice, params IReadOnlyList<ScriptStep> Inside)
{
    public static implicit operator ScriptStep(Enum command) => Of(command, 0);

    public static ScriptStep Of(Enum command, int choice, params IReadOnlyList<ScriptStep> inside) => new(Convert.ToInt32(command, null), choice, inside);

    public static ScriptStep Repeat(Enum command, int rounds, params IReadOnlyList<ScriptStep> inside) =>
        Of(command, rounds - CommandBlock.PlavoRepeatCommandBlock.FewestRounds, inside);
}
