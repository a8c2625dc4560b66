namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>A step of a script that solves a task: a command, what is chosen for it, and what lies in its frame.</summary>
public sealed record ScriptStep(Enum Command, int Choice, params IReadOnlyList<ScriptStep> Inside)
{
    public static implicit operator ScriptStep(Enum command) => Of(command, 0);

    public static ScriptStep Of(Enum command, int choice, params IReadOnlyList<ScriptStep> inside) => new(command, choice, inside);

    /// <summary>So many times what lies inside.</summary>
    public static ScriptStep Repeat(int rounds, params IReadOnlyList<ScriptStep> inside) => Of(Loop.Repeat, rounds - PlavoRepeatCommandBlock.FewestRounds, inside);

    /// <summary>What lies inside, without end.</summary>
    public static ScriptStep Forever(params IReadOnlyList<ScriptStep> inside) => Of(Loop.Forever, 0, inside);

    /// <summary>The step that a block is, with all that lies in it.</summary>
    public static ScriptStep Of(PlavoCommandBlock block) =>
        new(block.Command, (block as ISelectableCommandBlock)?.SelectedNumber ?? 0, [.. (block as PlavoCommandBlockContainer)?.Blocks.Select(Of) ?? []]);

    /// <summary>How many blocks it takes, with all that lies in it.</summary>
    internal int BlockCount => 1 + Inside.Sum(static step => step.BlockCount);

    /// <summary>The steps without repeats: what runs three times stands there three times.</summary>
    internal IEnumerable<ScriptStep> Unroll() => Command is Loop.Repeat
        ? Enumerable.Range(0, Choice + PlavoRepeatCommandBlock.FewestRounds).SelectMany(_ => Inside.SelectMany(static step => step.Unroll()))
        : [this];
}
