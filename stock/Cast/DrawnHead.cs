/*
 * Builds the pieces of a drawn head from a Look once, at construction; an initializer may replace
 * the loose parts.
 */
namespace Tovana.Stock;

/// <summary>The head of one of the cast.</summary>
internal sealed class DrawnHead(Look look) : IHead
{
    public Attachment Skull { get; } = HeadParts.Skull(look);
    public Attachment Muzzle { get; } = HeadParts.Muzzle(look);
    /// <summary>
    /// Lids take the fur color only when there are patches.
    /// </summary>
    public Face Face { get; } = new() { Beak = look.HasBeak ? Beak.Pointed : Beak.None, HasGlasses = look.HasGlasses, Lids = look.Patches is null ? default : look.Fur };
    public float Top => HeadParts.Top;
    public IReadOnlyList<LoosePart> Loose { get; init; } = EarParts.Of(look);
}
