/*
 * Gives the open-world lecture this garden's sounds; the drop sound ignores which thing lands and
 * whether it is new.
 */
namespace Tovana.Contents.Math.MM405;

/// <summary>The garden with four beds.</summary>
public sealed class PabboMM405 : PabboOpenWorldLecture
{
    protected override string Intro => MM405_SoundKey.Task;

    protected override string AllPlanted => MM405_SoundKey.AllInBloom;

    protected override string DropSound(PlavoPlacementObject thing, bool isNew) => MM405_SoundKey.mm407_03_smalldrop;
}
