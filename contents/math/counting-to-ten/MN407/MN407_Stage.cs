namespace Tovana.Contents.Math.MN407.Scripts;

/// <summary>As many fish as hooks: each belongs to the one with its number, which glows while the child holds either.</summary>
public sealed class MN407_Stage : FishingStage, IShowsOnCard
{
    /// <summary>So long one looks at the catch before the cover comes.</summary>
    private const float SecondsToLook = 2;

    private static readonly string[] s_tasks = [MN407_SoundKey.Narration, MN407_SoundKey.TwoFish, MN407_SoundKey.ThreeFish, MN407_SoundKey.FourFish, MN407_SoundKey.FiveFish];

    Node IShowsOnCard.OnCard => fishList[0].Node;

    protected override float DropSeconds => 1.5f;
    protected override bool ShakesFish => true;

    protected override string WhyNot(MN407Fish fish, MN407Hook hook) => MN407_SoundKey.OtherHook.Of(fish.number);

    protected override async Task Begin()
    {
        foreach (var one in fishList.Concat<MN407Catch>(ropeList))
        {
            var hook = ropeList.Single(hook => hook.number == one.number);
            one.piece.OnBeginDragEvent += (_, _) => hook.Glow(true);
            one.piece.OnEndDragEvent += (_, _) => hook.Glow(false);
        }
        await Pause(0.5f);
        var down = DropRopes();
        await Pause(1);
        BeginTask(s_tasks[Index]);
        await down;
        OpenTurn(s_tasks[Index]);
    }

    /// <summary>In free water a fish stays, and swims on from there. A hook goes back to its rope, and nothing is heard of that.</summary>
    protected override void OnBeside(MN407Catch carried, bool isTaken)
    {
        if (carried is not MN407Fish)
            return;
        carried.piece.KeepHome();
        // Where another one hangs already, its number is the reason, and not that there is no room.
        if (isTaken)
            SoundLoader.PlayFromKey(MN407_SoundKey.OtherHook.Of(carried.number));
    }

    protected override async Task Caught(MN407Fish fish, MN407Hook hook)
    {
        var isLast = fishList.TrueForAll(static fish => fish.IsClear);
        Interact!.CanInteract = !isLast;
        // From now on the hook tells its number.
        fish.HideSign();
        // Some want to hang it up elsewhere, too.
        WhenTapped(fish.Node, AskAgainIfQuiet);
        await TellUntilMistake(async () =>
        {
            await Pause(1);
            hook.Node.Pulse();
            await Say(MN407_SoundKey.Narrations.Of(fish.number));
        });
        if (!isLast)
            return;
        await Pause(0.5f);
        await CompleteStage(MN407_SoundKey.StageClear, IsLastStage ? 0 : SecondsToLook);
    }
}
