namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>A step of a script that solves a task: a command, what is chosen for it, and what lies in its frame.</summary>
public sealed record ScriptStep(Enum Command, int Choice, params IReadOnlyList<ScriptStep> Inside)
{
    public static implicit operator ScriptStep(Enum command) => Of(command, 0);

    public static ScriptStep Of(Enum command, int choice, params IReadOnlyList<ScriptStep> inside) => new(command, choice, inside);

    /// <summary>So many times what lies inside.</summary>
    public static ScriptStep Repeat(int rounds, params IReadOnlyList<ScriptStep> inside) =>
        Of(CommandBlock.Loop.Repeat, rounds - CommandBlock.PlavoRepeatCommandBlock.FewestRounds, inside);

    /// <summary>The commands one after the other, repeats written out.</summary>
    public IEnumerable<Enum> WriteOut() => Command is CommandBlock.Loop.Repeat
        ? Enumerable.Range(0, Choice + CommandBlock.PlavoRepeatCommandBlock.FewestRounds).SelectMany(_ => Inside.SelectMany(static step => step.WriteOut()))
        : [Command];
}
