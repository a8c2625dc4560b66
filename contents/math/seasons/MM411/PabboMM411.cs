using Tovana.Contents.Math.MM411.Scripts;

namespace Tovana.Contents.Math.MM411;

/// <summary>The puzzle. It ends by itself when the tray is empty, and so all flowers are in their places.</summary>
public sealed class PabboMM411 : PabboOpenWorldLecture
{
    private const float SecondsBeforeEnd = 1;

    protected override string Intro => MM411_SoundKey.Task;

    protected override bool IsEnough => Platforms.TrueForAll(static part => !part.IsFree);

    protected override string DropSound(PlavoPlacementObject thing) => thing is PabboMM411Item ? MM411_SoundKey.mn501_01_clear : MM411_SoundKey.mm407_03_smalldrop;

    protected override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        if (isNew && IsEnough)
            Finish().Forget();
    }

    private async Task Finish()
    {
        CloseTurn();
        await Pause(SecondsBeforeEnd);
        await Say(MM411_SoundKey.AllInBloom);
        End();
    }
}
