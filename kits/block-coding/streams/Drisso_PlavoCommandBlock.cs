namespace Tovana.Modules.Common.Wendo.Lecture.Coding.CommandBlock;

/// <summary>A block whose command the child chooses.</summary>
public sealed class Drisso_PlavoCommandBlock : PlavoSelectableCommandBlock
{
    /// <summary>The command that the child has chosen; <see cref="PlavoCommandBlock.Command"/> stays that of the palette.</summary>
    public Enum ChosenCommand => Chosen;
}
