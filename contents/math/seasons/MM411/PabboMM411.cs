namespace Tovana.Contents.Math.MM411;

/// <summary>The puzzle. It ends by itself when the tray is empty.</summary>
public sealed class PabboMM411 : PabboOpenWorldLecture
{
    protected override string AllPlanted => MM411_SoundKey.AllInBloom;

    protected override string Intro => MM411_SoundKey.Task;

    /// <summary>There is soil between the gray flowers, too.</summary>
    protected override string BesideBeds => MM411_SoundKey.Beside;

    protected override string TrayIsEmpty => MM411_SoundKey.BoxIsEmpty;

    protected override string DropSound(PlavoPlacementObject thing, bool isNew) => thing is PabboMM411Item ? MM411_SoundKey.mn501_01_clear : MM411_SoundKey.mm407_03_smalldrop;
}
