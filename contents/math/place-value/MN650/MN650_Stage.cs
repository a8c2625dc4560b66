namespace Tovana.Contents.Math.MN650.Scripts;

/// <summary>Friends have numbers in digits, and cups say numbers: each friend bathes in the cup with its number.</summary>
public sealed class MN650_Stage : StageBase
{
    private const int StageWithExample = 1;
    private const float BetweenCups = 0.4f, SecondsOfCup = 2, InWater = 1, Lower = 100;

    public MN650_ShareData share = null!;
    public MN650_DragItem[] quizDragItemList = [];

    /// <summary>There may be fewer cups than friends.</summary>
    public MN650_DropItem[] dropItemList = [];

    /// <summary>What the cups stand on.</summary>
    public Node shelf = null!;

    /// <summary>From which the numbers are drawn.</summary>
    public int[] numbers = [];

    /// <summary>A number that one of the cups gets in any case; 0 if there is none.</summary>
    public int special;

    /// <summary>Those who were brought to a wrong cup.</summary>
    private readonly HashSet<MN650_DragItem> _misread = [];

    private int _matches;

    protected override bool CountsSlips => true;
    protected override bool RingsAtEnd => true;

    // It has better words of its own for whoever hesitates.
    public MN650_Stage() => noReactionGuideAttachMindSet = false;

    protected override async Task Run()
    {
        foreach (var item in quizDragItemList)
        {
            item.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(MN650_SoundKey.drag);
            item.CameHome += static () => SoundLoader.PlaySfxFromKey(MN650_SoundKey.backLine);
            item.Dropped += drop => Judge(item, drop);
        }
        foreach (var cup in dropItemList)
        {
            WhenTapped(cup.Node, () => cup.NumberSoundPlayOn());
            StaysHere(cup.Node, MN650_SoundKey.cupStays);
        }
        if (IsFirstStage)
            await BringIn(MN650_SoundKey.narr_0, [.. quizDragItemList.Select(static item => item.Node)]);
        var hasFewerCups = dropItemList.Length < quizDragItemList.Length;
        GiveTask(IsFirstStage ? MN650_SoundKey.narr_1 : hasFewerCups ? MN650_SoundKey.narr_fewer : MN650_SoundKey.narr_which);
        // Whoever has listened before needn't wait until all cups have said their numbers.
        ShowStep(Introduce);
    }

    private async Task Introduce(CancellationToken token)
    {
        await SoundLoader.Quiet(token);
        await SoundLoader.Say(MN650_SoundKey.narr_listen, token);
        foreach (var cup in dropItemList)
        {
            await Wait.Seconds(cup.NumberSoundPlayOn() + BetweenCups, token);
            if (Index != StageWithExample || cup != dropItemList[0])
                continue;
            // As soon as one has heard the number, one sees who belongs there.
            await ShowNextMove(token);
            await Wait.Seconds(BetweenCups, token);
        }
    }

    protected override void OnCreate()
    {
        var drawn = share.Draw(numbers, quizDragItemList.Length);
        if (special > 0)
            drawn[Game.Random.Range(0, dropItemList.Length)] = special;
        foreach (var (cup, number) in dropItemList.Zip(drawn))
            cup.TextSet(number);
        foreach (var (item, number) in quizDragItemList.Zip(Game.Random.Shuffle(drawn)))
        {
            item.Show(number);
            item.Node.IsSwitchedOn = !IsFirstStage;
        }
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (dropItemList.FirstOrDefault(static cup => !cup.IsFull) is not { } next)
            return;
        await SoundLoader.Say(MN650_SoundKey.narr_again, token);
        await Wait.Seconds(next.NumberSoundPlayOn(), token);
        await Hint(token);
    }

    private async Task ReadCups()
    {
        foreach (var cup in dropItemList)
            await Pause(MathF.Max(SecondsOfCup, cup.NumberSoundPlayOn() + BetweenCups));
    }

    private void Judge(MN650_DragItem item, Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MN650_SoundKey.fail);
            item.Node.ShakePlace(new(20, 0));
            var missed = dropItemList.FirstOrDefault(cup => cup.dropPanel == drop.Place) is { } other ? MissAndReply(() => Refuse(other, item)) : MissAndReply("");
            missed.Forget();
            return;
        }
        Hit();
        var cup = dropItemList.First(cup => cup.dropPanel == drop.Place);
        var bursts = ++_matches % 2 == 1;
        SoundLoader.PlaySfxFromKey(bursts ? MN650_SoundKey.bubble_type1 : MN650_SoundKey.bubble_type2);
        if (bursts)
            Burst(cup.bubbles.Node);
        cup.MergeEventOn(item);
        var isLast = dropItemList.All(static cup => cup.IsFull);
        if (isLast)
            Interact!.CanInteract = false;
        Welcome(cup, isLast).Forget();
    }

    private async Task Refuse(MN650_DropItem cup, MN650_DragItem item)
    {
        if (dropItemList.All(cup => cup.numberValue != item.number))
        {
            await Say(MN650_SoundKey.narr_none);
            return;
        }
        if (!_misread.Add(item))
        {
            await Compare(cup, item);
            return;
        }
        await Say(MN650_SoundKey.narr_other);
        await Pause(cup.NumberSoundPlayOn());
    }

    /// <summary>Whoever brings somebody to a wrong cup again can't read the digits yet, and hears them beside the number of the cup.</summary>
    private async Task Compare(MN650_DropItem cup, MN650_DragItem item)
    {
        await Say(MN650_SoundKey.narr_cup);
        await Pause(cup.NumberSoundPlayOn());
        await Say(MN650_SoundKey.narr_sign);
        await Pause(item.NumberSoundPlayOn());
    }

    private async Task Welcome(MN650_DropItem cup, bool isLast)
    {
        await Pause(cup.NumberSoundPlayOn());
        SoundLoader.PlaySfxFromKey(MN650_SoundKey.waterOn);
        await Pause(InWater);
        await Pause(cup.Rejoice());
        if (isLast)
            await Clear();
    }

    private async Task Clear()
    {
        await Pause(0.5f);
        foreach (var thing in dropItemList.Select(static cup => cup.Node).Append(shelf))
            thing.MoveBy(new(0, -Lower), 0.5f);
        await Pause(1);
        await ReadCups();
        var words = Say(Index % 2 == 1 ? MN650_SoundKey.narr_22 : MN650_SoundKey.narr_23);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MN650_SoundKey.clap);
        foreach (var cup in dropItemList)
            cup.ChaClearPlayAnim();
        await words;
        if (quizDragItemList.FirstOrDefault(static item => item.Place is null) is { } waiting)
        {
            waiting.figure.State.Set(0, "greeting", loop: true);
            await Say(MN650_SoundKey.narr_left);
        }
        await CompleteStage(MN650_SoundKey.stageClear);
    }
}
