namespace Tovana.Contents.Math.MO626.Scripts;

/// <summary>A box with a sum comes on a belt. The child puts the missing numbers back, in any order that makes the sum right.</summary>
public sealed class MO626_Stage : AskingStage
{
    private const float BeltSeconds = 3, CloseSeconds = 0.25f, LookSeconds = 1.2f, LidSeconds = 0.7f, OnCard = 100;

    /// <summary>After so long the first task speaks of the places of the numbers.</summary>
    private const float NamedSeconds = 3;

    private const int FirstHint = 3;

    /// <summary>Why a number can't stand in the first, the second or the third place.</summary>
    private static readonly string[] s_reasons = [MO626_SoundKey.TooSmall, MO626_SoundKey.TooMuch, MO626_SoundKey.TooMany];

    public SkeletonRenderer robot = null!;
    public Belt belt = null!;

    /// <summary>What closes the box; it hangs from its upper edge.</summary>
    public Node lid = null!;

    /// <summary>The sum in the box: three numbers, and the signs between them.</summary>
    public Node[] cards = [];

    /// <summary>The three numbers, null where one is missing, and the blanks there.</summary>
    public int?[] numbers = [];
    public DropPlace?[] blanks = [];

    public MO626_Item[] items = [];

    /// <summary>How far the box rides to the robot, and then away.</summary>
    public float way;

    protected override bool CountsSlips => true;

    protected override bool RingsAtEnd => true;

    /// <summary>While a wrong number flies back, the child can take another one.</summary>
    protected override float SecondsAfterMistake => 0;

    protected override async Task Run()
    {
        await Pause(1);
        if (IsFirstStage)
        {
            robot.State.PlayOnce("greeting");
            await Say(MO626_SoundKey.kr_mo626_na2_01);
        }
        await Ride();
        PopUp(items.Select(static item => item.Node));
        GiveTask(task);
        if (IsFirstStage)
        {
            ShowNextMove(Visit).Forget();
            await Pause(NamedSeconds);
        }
        if (!Values().Contains(null))
            return;
        SoundLoader.PlaySfxFromKey(MO626_SoundKey.mo404_09_blinkloop_02);
        foreach (var blank in blanks)
            blank?.Node.Pulse(1.1f, 1, 2);
    }

    protected override void OnCreate()
    {
        lid.IsSwitchedOn = false;
        foreach (var (place, blank) in blanks.Index())
            if (blank is not null)
                blank.Takes = piece => piece is MO626_Item item && Fits(item, place);
        foreach (var item in items)
        {
            item.Node.IsSwitchedOn = false;
            item.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO626_SoundKey.mo503_03_touch);
            item.Settled += () => item.Node.SetParent(item.Place!.Node);
            item.Dropped += Judge;
        }
    }

    private Task Ride()
    {
        SoundLoader.PlaySfxFromKey(MO626_SoundKey.lm403_03_belt_02);
        belt.Run(way, BeltSeconds).Forget();
        return Pause(BeltSeconds);
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            var isGiven = numbers.Index().Any(given => given.Item is not null && Vector3.Distance(cards[given.Index * 2].Position, drop.Piece.Node.Position) < OnCard);
            SoundLoader.PlaySfxFromKey(MO626_SoundKey.c0361_12_blockfail);
            robot.State.PlayOnce("wrong");
            MissAndReply(() => TellWhy(drop.Place, isGiven)).Forget();
            return;
        }
        Hit();
        if (Values() is [{ } all, { } less, { } rest])
            Finish($"{all} - {less} = {rest}").Forget();
        else
            SoundLoader.PlaySfxFromKey(MO626_SoundKey.mn509_02_objectdrop);
    }

    /// <summary>The third mistake brings a hint instead, if the first number is still missing. Whoever is shown what to do is encouraged first.</summary>
    /// <param name="isGiven">Whether it was to replace a number that is there from the beginning. That stays.</param>
    private async Task TellWhy(DropPlace? place, bool isGiven)
    {
        if (place is not { IsFree: true })
            await Say(isGiven ? MO626_SoundKey.Given : place is null ? "" : MO626_SoundKey.Filled);
        else
            await Say(StageResult!.wrongCount.Value == FirstHint && Values()[0] is null ? MO626_SoundKey.kr_mo626_na2_03 : s_reasons[Array.IndexOf(blanks, place)]);
        if (NeedsHelp)
            await Say(MO626_SoundKey.kr_mo626_na2_05);
    }

    private async Task Finish(string sum)
    {
        CloseTurn();
        await Pause(CloseSeconds);
        SoundLoader.PlaySfxFromKey(MO626_SoundKey.mn607_07_marimba);
        robot.State.Set(0, "correct", loop: true);
        Burst(cards[^1]);
        await Explain(sum, cards);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(MO626_SoundKey.mn415_robot_move_2);
        (lid.IsSwitchedOn, lid.LocalScale) = (true, new(1, 0.01f, 1));
        Burst(lid);
        await lid.ScaleTo(1, LidSeconds).Ease(Ease.OutQuad).Finished(Visit);
        // One sees it off before the next one comes.
        await Task.WhenAll(Ride(), RingOut(MO626_SoundKey.MO406_success_01));
        CompleteStage();
    }

    /// <summary>The sum as it stands.</summary>
    private int?[] Values() => [.. numbers.Zip(blanks, static (number, blank) => number ?? (blank?.Pieces is [MO626_Item item] ? item.number : null))];

    /// <summary>Whether the sum can still come out right with a number in this place.</summary>
    private bool Fits(MO626_Item item, int place)
    {
        var sum = Values();
        sum[place] = item.number;
        return CanBeRight(sum, [.. items.Where(other => other != item && other.Place is null).Select(static other => other.number)]);
    }

    private static bool CanBeRight(int?[] sum, int[] left)
    {
        var gap = Array.IndexOf(sum, null);
        return gap < 0
            ? sum[0] - sum[1] == sum[2]
            : left.Index().Any(next => CanBeRight([.. sum[..gap], next.Item, .. sum[(gap + 1)..]], [.. left.Where((_, i) => i != next.Index)]));
    }
}
