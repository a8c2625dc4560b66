namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>What a block is in the script that is wanted. Some are still missing there, others are too much.</summary>
/// <param name="Block">What lies there; null where something is missing.</param>
/// <param name="Step">What it is, or would be with another choice; null for a block that is too much.</param>
/// <param name="Inside">The same for all that lies in it.</param>
internal sealed record BlockFit(PlavoCommandBlock? Block, ScriptStep? Step, params IReadOnlyList<BlockFit> Inside)
{
    /// <summary>Whether something else has to be chosen for it.</summary>
    public bool IsMischosen => Step is { } step && Block is ISelectableCommandBlock choice && choice.SelectedNumber != step.Choice;
}
