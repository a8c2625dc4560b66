/*
 * Runs one round from the bubble popping up to the last words after the meal. Play shows things,
 * then hooks up the trays and sleeps until the drop place is taken. Tapping and dragging both end
 * in Judge, which counts a hit or a miss; the right tray lying in the drop place is what wakes
 * Play again. Eat then clears the other trays and lets the buns vanish.
 */
namespace Tovana.Contents.Math.MN543;

/// <summary>Somebody wants a number of buns. The child taps the tray that has as many, or brings it.</summary>
public sealed class MN543_Stage : GameRound<FennikNormalShareData>
{
    public int count;
    public IReadOnlyList<MN543_Tray> trays = [];

    public SkeletonRenderer eater = null!;

    /// <summary>Where trays are brought: to the one who eats.</summary>
    public DropPlace trigger = null!;

    /// <summary>A bubble with the number.</summary>
    public Node countObject = null!;

    public ParticleSystem clearEffect = null!;

    /// <summary>The keys of the task, and of what the buns make together.</summary>
    public IReadOnlyList<string> task = [];
    public string result = "";

    protected override bool CountsSlips => true;

    /// <summary>
    /// Looked up anew at each use; throws if no tray has the wanted count.
    /// </summary>
    private MN543_Tray Right => trays.First(tray => tray.count == count);

    protected override void SetUp()
    {
        countObject.IsSwitchedOn = false;
        Staticfunction_Fennik.DeactiveList(trays.Select(static tray => tray.Node));
    }

    protected override async Task Play()
    {
        await Pause(0.6f);
        SoundLoader.PlaySfxFromKey(MN543_SoundKey.mn442_01_blink_02);
        Pop(countObject, 1.2f);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MN543_SoundKey.mn607_09_whoosh);
        foreach (var tray in trays)
            Pop(tray.Node, 1.02f);
        await Pause(0.5f);
        // Set before the handlers are hooked up, so a wrong tray is refused from the first drop
        // on.
        trigger.Takes = tray => tray == Right;
        foreach (var tray in trays)
        {
            // No place under the drop means that it was let go beside the eater, which gets other
            // words than a wrong number.
            tray.Dropped += drop => Judge(tray, MN543_SoundKey.mo523_02_back_02_01, isBeside: drop.Place is null);
            tray.Tapped += _ => Tap(tray);
        }
        if (IsFirstStage)
            await Say(task[0]);
        // The last key: the second of two in the first round, the sole one later.
        GiveTask(task[^1]);
        Shine(1);
        await Wait.Until(() => !trigger.IsFree, Visit);
        Shine(0);
        await Eat();
        eater.State.Set(0, "clear", loop: true);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(MN543_SoundKey.mn401_02_stageclear);
        await Pause(0.5f);
        await Say(IsLastStage ? MN543_SoundKey.GoodNight : Index % 2 == 0 ? MN543_SoundKey.kr_mn543_bi_02 : MN543_SoundKey.Full);
        await Pause(0.5f);
    }

    private void Shine(float strength)
    {
        foreach (var tray in trays)
            tray.spot.FadeTo(strength, 0.5f);
    }

    private async Task Eat()
    {
        SoundLoader.PlaySfxFromKey(MN543_SoundKey.mn509_02_objectdrop);
        countObject.Pulse(1.3f, 1);
        // Right has to stay, since its buns are explained and eaten below.
        foreach (var tray in trays.Where(tray => tray != Right))
            Staticfunction_Fennik.DisableTween(tray.Node);
        await Pause(0.2f);
        Right.Grow(0.8f);
        // One bun of the row and then the ones: for 14 that makes five nodes, 1 + 4.
        await Explain(result, [.. Right.Row.Take(1), .. Right.Ones]);
        eater.State.Set(0, "eat", loop: true);
        // Index picks the order of eating: 0 starts with the row, 1 with the ones, 2 at the end,
        // and others go by X.
        await Right.Empty(Index);
        Staticfunction_Fennik.DisableTween(countObject);
        eater.State.Set(0, "idle", loop: true);
        await Say(MN543_SoundKey.kr_mn543_bi_01_1);
    }

    private void Tap(MN543_Tray tray)
    {
        Interact!.ClickInteraction();
        // Has to come before Judge, which tells right from wrong by whether the tray has a place.
        if (tray == Right)
            tray.Settle(trigger);
        else
            tray.Node.PunchScale(0.08f, 0.5f, 6);
        Judge(tray, MN543_SoundKey.c0462_14_boing);
    }

    /// <param name="wrong">The key of what is heard when it isn't the right one.</param>
    /// <param name="isBeside">Whether it was brought to nobody.</param>
    private void Judge(MN543_Tray tray, string wrong, bool isBeside = false)
    {
        if (tray.Place is not null)
        {
            // Locks input at once, so that no further tap or drop is judged while the meal goes
            // on.
            Interact!.CanInteract = false;
            Hit();
            return;
        }
        SoundLoader.PlaySfxFromKey(wrong);
        eater.State.PlayOnce("wrong");
        // Not awaited, so the child can go on while it is said. With 12 wanted, a tray of 15 is
        // too many.
        Say(isBeside ? MN543_SoundKey.here : tray.count > count ? MN543_SoundKey.too_many : MN543_SoundKey.too_few).Forget();
        MissAndHelp();
    }

    private static void Pop(Node thing, float size)
    {
        thing.IsSwitchedOn = true;
        Staticfunction_Fennik.ShowTweenZeroDavi(thing, size, 0.7f);
    }
}
