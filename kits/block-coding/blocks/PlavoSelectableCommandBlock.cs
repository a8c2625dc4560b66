namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>A command with a choice, such as a colour.</summary>
public class PlavoSelectableCommandBlock : PlavoCommandBlock, ISelectableCommandBlock
{
    public int SelectedNumber { get; private set; }

    public ClickableObject ClickArea { get; internal set; } = null!;

    /// <summary>Takes a choice. Derived blocks show it.</summary>
    public virtual void SetNumber(int number) => SelectedNumber = number;
}
