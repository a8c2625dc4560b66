namespace Tovana.Contents.Logic.LR608;

/// <summary>
/// Four sticks with three fruits each, and some are missing. Where the child may choose, it fills a first stick as it likes, and then makes another
/// one that is just the same.
/// </summary>
public sealed class LR608_Stage : RowStage<LR608_Share>
{
    private const int GroupNum = 3;
    private const float GroupSeconds = 0.8f, SwingSeconds = 1, FadeSeconds = 0.5f, PopSeconds = 0.3f, GoSeconds = 0.3f, JumpHeight = 200;

    /// <summary>The sticks as one compares them: twins are next but one to each other.</summary>
    private static readonly int[] s_twins = [0, 2, 1, 3];

    /// <summary>Two sticks that are ready, where the child makes the others itself.</summary>
    public PatternRow? example;

    public string told = "", task = "", fail = "", clear = "";

    /// <summary>Who looks forward to the fruits.</summary>
    public SkeletonRenderer guest = null!;

    private DropPlace[] Twin => example is null ? [] : [.. row.Places.TakeLast(row.Places.Count / 2)];

    /// <summary>The first stick has just got its last fruit, and its twin is asked for.</summary>
    protected override bool HoldsTurn => IsTwinsTurn && !Twin[0].Node.IsSwitchedOn;

    protected override bool CountsSlips => true;

    private Node[][] Sticks => [.. row.Things.Concat(example?.Things ?? []).Chunk(GroupNum)];

    protected override string InRow => LR608_SoundKey.onStick;

    protected override IEnumerable<Node> Shown => base.Shown.Concat(example?.Things ?? []);

    protected override string Taken => LR608_SoundKey.touch;

    protected override float ChoicesApart => PopSeconds;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var fruit in Sticks.SelectMany(static stick => stick))
            fruit.IsSwitchedOn = false;
        foreach (var place in Twin)
            place.Node.IsSwitchedOn = false;
        choices.ForEach(static fruit => fruit.Get<RowPiece>()!.JumpsIn(JumpHeight));
    }

    protected override async Task Appear()
    {
        var opening = IsFirstStage ? Say(LR608_SoundKey.hello) : Task.CompletedTask;
        if (IsFirstStage)
            _share.host.State.PlayOnce("greeting");
        // What shows how it goes comes first.
        foreach (var stick in Sticks.Index().OrderBy(stick => example is not null && stick.Index < Sticks.Length / 2).Select(stick => stick.Item.Except(row.Marks).ToArray()).Where(static stick => stick.Length > 0))
        {
            SoundLoader.PlaySfxFromKey(LR608_SoundKey.createObject);
            foreach (var fruit in stick)
                fruit.ExFadeActive(true, FadeSeconds);
            await Pause(GroupSeconds);
        }
        await opening;
        await Task.WhenAll(ExplainSticks(told, example is null ? s_twins : [2, 3]), BlinkGaps(row.Places.Except(Twin)));
        await ShowChoices(LR608_SoundKey.createButton);
        BeginTask(task);
    }

    protected override void Enter(Node choice) => choice.PopUp(PopSeconds);

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR608_SoundKey.fail);
        _share.host.State.PlayOnce("wrong");
        if (HasOnlyMissed(choice))
            return;
        await ExplainSticks(example is null ? fail : IsTwinsTurn ? LR608_SoundKey.failTwin : LR608_SoundKey.failOnce, example is null ? s_twins : [0]);
    }

    protected override async Task Correct(Node choice)
    {
        var isFull = HoldsTurn;
        await PutOn(choice);
        if (!isFull)
            return;
        _share.host.State.PlayOnce("correct");
        // From now on the first stick shows how its twin has to be.
        foreach (var place in row.Places.Except(Twin))
        {
            foreach (var fruit in place.Pieces)
                OnlyShown.Add(fruit.Node, InRow);
        }
        foreach (var place in Twin)
            place.Node.IsSwitchedOn = true;
        BlinkGaps(Twin).Forget();
        GiveTask(LR608_SoundKey.twin);
    }

    protected override async Task StageClear(Node choice)
    {
        await PutOn(choice);
        HideOthers(choice, GoSeconds);
        await Pause(GoSeconds);
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(LR608_SoundKey.clear);
            _share.fx_color_paper.PlayOnce();
        }
        _share.host.State.PlayOnce("clear");
        guest.State.Set(0, "clear", loop: true);
        await ExplainSticks(clear, [0, 1, 2, 3]);
    }

    /// <summary>The first stick is full, and the child makes its twin.</summary>
    private bool IsTwinsTurn => Twin.Length > 0 && row.Places.Except(Twin).All(static place => !place.IsFree);

    /// <summary>It is on its stick first, also when the child takes the next one meanwhile.</summary>
    private async Task PutOn(Node choice)
    {
        await Wait.Seconds(RowPiece.JumpSeconds, Visit);
        SoundLoader.PlaySfxFromKey(LR608_SoundKey.correct);
        _share.fx_particle.PlayOnce(PlaceOf(choice));
        choice.PunchTurn(20, SwingSeconds);
    }

    private Task BlinkGaps(IEnumerable<DropPlace> gaps) => Blink(LR608_SoundKey.blankOnOff, [.. gaps.Select(gap => row.Marks[row.Places.IndexOf(gap)])]);

    private async Task ExplainSticks(string soundKey, int[] sticks)
    {
        var seconds = SoundLoader.PlayFromKey(soundKey);
        foreach (var stick in sticks)
        {
            foreach (var fruit in Sticks[stick])
                fruit.Pulse(1.2f);
            await Pause(seconds / sticks.Length);
        }
    }
}
