namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>A command with a choice, such as a colour. It shows what is chosen.</summary>
public class PlavoSelectableCommandBlock : PlavoCommandBlock, ISelectableCommandBlock
{
    /// <summary>What the child can choose from, and how it looks.</summary>
    public IReadOnlyList<(Enum Choice, Sprite Icon)> choices = [];

    public int SelectedNumber { get; private set; }

    public override Enum Chosen => choices[SelectedNumber].Choice;

    public ClickableObject ClickArea { get; internal set; } = null!;

    public virtual void SetNumber(int number)
    {
        SelectedNumber = number;
        iconImage!.Sprite = choices[number].Icon;
    }
}
