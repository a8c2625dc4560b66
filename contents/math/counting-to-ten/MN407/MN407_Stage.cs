using Tovana.Modules.Fishing;

namespace Tovana.Contents.Math.MN407.Scripts;

/// <summary>As many fish as hooks: each belongs to the one with its number.</summary>
public sealed class MN407_Stage : FishingStage
{
    protected override async Task Begin()
    {
        await Pause(0.5f);
        await DropRopes();
        await Say(IsFirstStage ? MN407_SoundKey.Narration : MN407_SoundKey.NarrationNext);
        OpenTurn();
    }

    protected override async Task Caught(MN407Fish fish, MN407Hook hook)
    {
        var isLast = fishList.TrueForAll(static fish => fish.IsClear);
        Interact!.CanInteract = !isLast;
        await Pause(0.4f);
        hook.Node.Pulse();
        await Say($"Narration{fish.number}");
        if (!isLast)
            return;
        await Pause(0.5f);
        await Say(MN407_SoundKey.StageClear);
        CompleteStage();
    }
}
