namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>A step of a script that solves a task: a command, or a frame with what is repeated in it.</summary>
public sealed record ScriptStep(int Command, int Rounds, params IReadOnlyList<ScriptStep> Inside)
{
    public static implicit operator ScriptStep(Enum command) => new(Convert.ToInt32(command, null), 1);

    public static ScriptStep Repeat(Enum command, int rounds, params IReadOnlyList<ScriptStep> inside) => new(Convert.ToInt32(command, null), rounds, inside);
}
