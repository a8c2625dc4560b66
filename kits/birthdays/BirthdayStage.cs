namespace Tovana.Modules.Birthdays;

/// <summary>A birthday: the child takes one candle after the other out of the box, until the cake tells the years.</summary>
public sealed class BirthdayStage : StageBase
{
    private const float DanceSeconds = 5.5f, SizeAtParty = 0.8f, SlideSeconds = 0.6f;

    /// <summary>Whose birthday it is, and who comes to the party.</summary>
    public SkeletonRenderer main = null!;
    public SkeletonRenderer[] guests = [];
    public CandleBox[] boxes = [];

    /// <summary>Whether guests come and the candles are blown out.</summary>
    public bool hasParty = true;
    public Node age = null!, cake = null!;
    public string narration = "";

    /// <summary>The keys of each number on the way, and for each age of where the candles are and of what is said at the end.</summary>
    public NumberedKeys numbers = null!, guides = null!, clears = null!;

    private Vector3[] _places = [];

    private int Years => boxes.Sum(static box => box.Years);

    /// <summary>Those on the cake.</summary>
    private IEnumerable<AnimationState> Candles => boxes.SelectMany(static box => box.Place.Pieces).Select(static candle => candle.Node.Get<SkeletonRenderer>()!.State);

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var box in boxes)
            foreach (var candle in box.Candles)
            {
                candle.Dropped += drop => Judge(box, drop);
                candle.OnEndDragEvent += (_, _) =>
                {
                    if (candle is Candle { IsInBox: true })
                        SoundLoader.PlayFromKeyIfNonePlaying(BirthdaySounds.Pull);
                };
                candle.WatchedBy(main);
            }
        age.Pulse(1.2f, 0.8f);
        foreach (var box in boxes)
            box.Come(SlideSeconds);
        await Pause(SlideSeconds);
        GiveTask(narration);
        ShowHow();
        await SoundLoader.Quiet(Visit);
        // Whoever has listened to the end sees how it begins.
        if (StageResult is not { tryCount.Value: 0 } || Interact is not { CanInteractAndNotInteracting: true })
            return;
        ShowStep();
        SoundLoader.PlayFromKey(guides.Of(boxes.Sum(static box => box.Needed * box.Worth)));
    }

    protected override void OnCreate()
    {
        _places = [.. guests.Select(static guest => guest.Node.LocalPosition)];
        foreach (var guest in guests)
            guest.Node.IsSwitchedOn = false;
        foreach (var box in boxes)
        {
            box.Hide();
            foreach (var candle in box.Candles.Skip(1))
                candle.Node.IsSwitchedOn = false;
        }
    }

    private void Judge(CandleBox box, Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(BirthdaySounds.Reset);
            MissAndHelp();
            if (drop.Place is null)
                SoundLoader.PlayFromKey(BirthdaySounds.Beside);
            else if (box.IsDone)
                SoundLoader.PlayFromKey(box.Needed == 0 ? BirthdaySounds.None1 : box.Worth == 1 ? BirthdaySounds.Enough1 : BirthdaySounds.Enough10);
            return;
        }
        Hit();
        SoundLoader.PlaySfxFromKey(BirthdaySounds.DeployCandle);
        Cheer(main, "clap");
        Count(box).Forget();
    }

    private async Task Count(CandleBox box)
    {
        var isDone = Array.TrueForAll(boxes, static box => box.IsDone);
        Interact!.CanInteract = !isDone;
        if (!isDone && box.Candles.Length > box.Place.Pieces.Count)
        {
            var next = box.Candles[box.Place.Pieces.Count].Node;
            next.PopUp();
        }
        await Say(numbers.Of(Years));
        if (isDone)
            await Finish();
    }

    /// <summary>Nobody reaches over a flame: the candles burn only when all are on the cake.</summary>
    private async Task Finish()
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(BirthdaySounds.Fire);
        foreach (var candle in Candles)
            candle.Set(0, "fire", loop: true);
        age.Pulse(1.3f, 1);
        main.State.Set(0, "clear", loop: true);
        await Pause(MathF.Max(main.Call(Cry.Thanks), SoundLoader.PlaySfxFromKey(BirthdaySounds.StageClear)));
        if (hasParty)
            SoundLoader.PlayBgm(BirthdaySounds.BirthDay, 0.5f);
        await Say(clears.Of(Years));
        await (hasParty ? Party() : Pause(1));
        CompleteStage();
    }

    private async Task Party()
    {
        const float ComeSeconds = 1;
        main.State.Set(0, "idle", loop: true);
        MakeRoom();
        for (var i = 0; i < guests.Length; i++)
        {
            var guest = guests[i];
            guest.Node.IsSwitchedOn = true;
            guest.Node.LocalPosition += new Vector3(_places[i].X < 0 ? -900 : 900, 0, 0);
            guest.Go(guest.Node.Parent!.ToWorld(_places[i]), Gait.Walk, Visit, ComeSeconds, isHeard: false).Forget();
        }
        await Pause(ComeSeconds);
        SoundLoader.PlaySfxFromKey(BirthdaySounds.FanFare);
        SoundLoader.PlaySfxFromKey(BirthdaySounds.Cheer);
        foreach (var guest in guests)
            guest.State.Set(0, "dance", loop: true);
        await Pause(0.5f);
        Cheer(main, "blow");
        SoundLoader.PlaySfxFromKey(BirthdaySounds.Blow);
        await Pause(0.7f);
        foreach (var candle in Candles)
            candle.PlayOnce("turn_off", "default");
        await Pause(0.5f);
        main.Call(Cry.Joy);
        main.State.Set(0, "clear", loop: true);
        // The song goes on for a while, and all dance to it.
        await Pause(DanceSeconds);
        SoundLoader.PlayBgm(BirthdaySounds.BGM003, 1);
    }

    /// <summary>The table gets smaller, as if one stepped back to see all the guests.</summary>
    private void MakeRoom()
    {
        foreach (var box in boxes)
        {
            foreach (var candle in box.Place.Pieces)
                candle.Node.Parent = cake;
            box.Clear(1);
        }
        cake.ScaleTo(SizeAtParty, 1);
        cake.MoveBy(new(0, -40), 1);
        age.ScaleTo(SizeAtParty, 1);
        // Behind the smaller cake nobody's feet are seen, even in a jump.
        main.Node.MoveBy(new(0, -90), 1);
    }

    private static void Cheer(SkeletonRenderer friend, string animation) => friend.State.PlayOnce(animation);
}
