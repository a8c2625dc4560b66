namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>Where a block in the hand would come to lie: before the block with this number, or as a frame around it.</summary>
internal sealed record Gap(PlavoCommandBlockContainer Into, int Index, PlavoCommandBlock Block, bool IsAround = false)
{
    /// <summary>Whether it is here, in this line.</summary>
    public bool IsAt(PlavoCommandBlockContainer line, int index) => Into == line && Index == index;
}
