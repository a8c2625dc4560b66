namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>A block with a choice: a tap in the script opens a panel for it.</summary>
public interface ISelectableCommandBlock
{
    /// <summary>Which choice is taken, from 0.</summary>
    int SelectedNumber { get; }

    /// <summary>What is tapped, and below which the panel stands.</summary>
    ClickableObject ClickArea { get; }

    void SetNumber(int number);
}
