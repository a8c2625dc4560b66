namespace Tovana.Modules.Shapes;

/// <summary>Shapes lie there in halves, and the child joins those that fit.</summary>
public class HalvesStage : StageBase
{
    private const float JoinSeconds = 0.5f, LeaveSeconds = 0.8f;
    private const string Joins = "mm412_03_complete_02", Fails = "c0263_11_blockfail";

    public List<Halves> pairs = [];

    /// <summary>The keys of the task, and of what is said when halves don't fit.</summary>
    public string task = "", wrong = "";

    /// <summary>What the shapes say, in the order in which they are joined.</summary>
    public string[] thanks = [];

    private int _joined;

    /// <summary>So long one looks at a shape that is whole before the next half can be taken.</summary>
    protected virtual float LookSeconds => 0;

    protected override bool RepeatsExample => true;

    protected override bool CountsSlips => true;

    protected override Task Run()
    {
        GiveTask(task);
        ShowStepAfter(1);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        foreach (var pair in pairs)
        {
            pair.Whole.Node.IsSwitchedOn = false;
            foreach (var half in new[] { pair.Left, pair.Right })
                half.Dropped += drop => Judge(pair, drop);
        }
    }

    private void Judge(Halves pair, Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            // Both go to where they are whole.
            if (drop.Piece == pair.Left)
            {
                pair.Left.GoHome(JoinSeconds).Forget();
                pair.Right.Settle(pair.Place);
            }
            foreach (var half in new[] { pair.Left, pair.Right })
                half.Node.Get<LivingShape>()!.Figure.Feel(Mood.Glad);
            Join(pair).Forget();
        }
        else
        {
            SoundLoader.PlaySfxFromKey(Fails);
            drop.Piece.Node.Get<LivingShape>()!.Figure.State.PlayOnce("wrong");
            // Only two edges can be compared.
            MissAndReply(drop.Place is { } place && place != pair.Place ? wrong : "").Forget();
        }
    }

    private async Task Join(Halves pair)
    {
        CloseTurn();
        await Pause(JoinSeconds);
        SoundLoader.PlaySfxFromKey(Joins);
        pair.Left.Node.IsSwitchedOn = pair.Right.Node.IsSwitchedOn = pair.Gap.IsSwitchedOn = false;
        pair.Whole.Node.IsSwitchedOn = true;
        pair.Whole.Node.Pulse(1.15f);
        Burst(pair.Whole.Node);
        pair.Whole.Figure.State.Set(0, "correct", loop: true);
        var thank = thanks[_joined++ % thanks.Length];
        if (_joined < pairs.Count)
        {
            MakeRoom(pair.Whole.Node, SoundLoader.GetAudioClipLengthFromKey(thank)).Forget();
            await GoOn(() => Say(thank), LookSeconds + LeaveSeconds);
            return;
        }
        // All come together, and dance while the last one speaks.
        foreach (var each in pairs)
        {
            each.Whole.Node.ExFadeActive(true, LeaveSeconds);
            each.Whole.Node.MoveLocalYTo(0, LeaveSeconds);
            ShapeFriend.ShowLimbs(each.Whole.Figure, true, LeaveSeconds);
            each.Whole.Figure.State.Set(0, "dance", loop: true);
        }
        await Say(thank);
        CompleteStage();
    }

    /// <summary>Who is whole goes as soon as it has spoken, and comes back when all are.</summary>
    private async Task MakeRoom(Node whole, float speech)
    {
        await Wait.Seconds(speech, Visit);
        if (_joined < pairs.Count)
            whole.ExFadeActive(false, LeaveSeconds);
    }
}
