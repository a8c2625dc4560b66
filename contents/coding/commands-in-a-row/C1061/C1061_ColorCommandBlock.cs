/*
 * Reads the block's choice as a colour; the choice must be an EColorType.
 */
namespace Tovana.Contents.Coding.C1061;

/// <summary>Dyes the beard.</summary>
public sealed class C1061_ColorCommandBlock : PlavoSelectableCommandBlock
{
    public EColorType ColorType => (EColorType)Chosen;
}
