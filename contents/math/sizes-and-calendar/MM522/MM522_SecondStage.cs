namespace Tovana.Contents.Math.MM522.Scripts;

/// <summary>Friends want to bathe, one after the other: the child takes each into the water that it asks for.</summary>
public sealed class MM522_SecondStage : AskingStage
{
    private const int Nearer = 5;

    public MM522_Item[] characters = [];
    public MM522_Pool low = null!, deep = null!;

    /// <summary>Who wants to bathe, and both waters. The others wait for their turn.</summary>
    protected override IEnumerable<Node> Choices => [.. characters.Where(static friend => friend.isCalled).Select(static friend => friend.Node), low.wave, deep.wave];

    protected override bool KeepsMistakes => false;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var pool in new[] { low, deep })
            pool.Takes = friend => friend is MM522_Item { isCalled: true } own && own.isDeep == pool.isDeep;
        foreach (var friend in characters)
        {
            friend.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM522_SoundKey.mn405_02_touch);
            friend.Dropped += drop => Judge(friend, drop);
        }
        await Explain(MM522_SoundKey.kr_mm522_na2_06, low.wave, deep.wave);
        foreach (var friend in characters)
        {
            friend.figure.State.Set(0, "greeting", loop: true);
            (task, friend.isCalled) = (friend.call, true);
            GiveTask(task);
            await Wait.Until(() => friend.Place is not null, Visit);
            await Bathe(friend);
        }
        SoundLoader.PlaySfxFromKey(MM522_SoundKey.mn417_stageclear_2);
        foreach (var friend in characters)
            friend.figure.State.Set(0, "smile", loop: true);
        await Pause(2.5f);
        CompleteStage();
    }

    private void Judge(MM522_Item friend, Drop drop)
    {
        if (drop.IsRight)
        {
            CloseTurn();
            Hit();
        }
        else
        {
            MissAndHelp(MM522_SoundKey.c0462_14_boing, friend.figure, drop.Place is null ? MM522_SoundKey.NoWater : friend.wrong);
            WaveOn(friend);
        }
    }

    /// <summary>Whoever goes next is known by the waving, so it comes again after whatever else was played.</summary>
    private static void WaveOn(MM522_Item friend) => friend.figure.State.Add(0, "greeting", loop: true);

    private async Task Bathe(MM522_Item friend)
    {
        friend.isCalled = false;
        // In the water it is nearer than those who wait behind the pools.
        friend.figure.SortingOrder += Nearer;
        ((MM522_Pool)friend.Place!).Splash(friend.Node);
        // The last one is followed by the tune of the end.
        if (friend != characters[^1])
            SoundLoader.PlaySfxFromKey(MM522_SoundKey.ld409_03_success_02);
        friend.figure.State.Set(0, "idle", loop: true);
        friend.figure.State.PlayOnce("smile");
        await Say(friend.thanks);
    }
}
