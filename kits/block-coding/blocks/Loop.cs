namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>What frames tell to do with the blocks in them. Lectures never carry these out themselves.</summary>
public enum Loop
{
    Repeat,
    Forever,
}
