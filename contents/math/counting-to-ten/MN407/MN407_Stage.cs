namespace Tovana.Contents.Math.MN407.Scripts;

/// <summary>As many fish as hooks: each belongs to the one with its number, which glows while the child holds either.</summary>
public sealed class MN407_Stage : FishingStage, IShowsOnCard
{
    private static readonly string[] s_tasks = [MN407_SoundKey.Narration, MN407_SoundKey.TwoFish, MN407_SoundKey.ThreeFish, MN407_SoundKey.FourFish, MN407_SoundKey.FiveFish];

    Node IShowsOnCard.OnCard => fishList[0].Node;

    protected override string WhyNot(MN407Fish fish, MN407Hook hook) => MN407_SoundKey.OtherHook.Of(fish.number);

    protected override async Task Begin()
    {
        foreach (var one in fishList.Concat<MN407Catch>(ropeList))
        {
            var hook = ropeList.Single(hook => hook.number == one.number);
            one.piece.OnBeginDragEvent += (_, _) => hook.Glow(true);
            one.piece.OnEndDragEvent += (_, _) => hook.Glow(false);
        }
        await DropRopes();
        GiveTask(s_tasks[Index]);
    }

    protected override async Task Caught(MN407Fish fish, MN407Hook hook)
    {
        var isLast = fishList.TrueForAll(static fish => fish.IsClear);
        Interact!.CanInteract = !isLast;
        await Pause(0.4f);
        hook.Node.Pulse();
        await Say(MN407_SoundKey.Narrations.Of(fish.number));
        if (!isLast)
            return;
        await Pause(0.5f);
        await CompleteStage(MN407_SoundKey.StageClear);
    }
}
