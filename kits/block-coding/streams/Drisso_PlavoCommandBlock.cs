using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

namespace Tovana.Modules.Common.Wendo.Lecture.Coding.CommandBlock;

/// <summary>A block whose command the child chooses.</summary>
public sealed class Drisso_PlavoCommandBlock : PlavoSelectableCommandBlock
{
    /// <summary>The commands, and how they look.</summary>
    public IReadOnlyList<(int Command, Sprite Icon)> commandInfo = [];

    /// <summary>The command that the child has chosen; <see cref="PlavoCommandBlock.Command"/> stays that of the palette.</summary>
    public int ChosenCommand => commandInfo[SelectedNumber].Command;

    public override void SetNumber(int number)
    {
        base.SetNumber(number);
        iconImage!.Sprite = commandInfo[number].Icon;
    }
}
