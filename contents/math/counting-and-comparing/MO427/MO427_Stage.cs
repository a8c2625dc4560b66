namespace Tovana.Contents.Math.MO427;

/// <summary>The child rolls two dice, and finds the carrot with the number of all dots.</summary>
public sealed class MO427_Stage : StageBase, IKnowsNextMoves
{
    private const float Least = 0.8f, Most = 1.2f, StopSeconds = 1.2f, PullSeconds = 0.5f, ShakeSeconds = 0.5f, FlySeconds = 1, Swelling = 1.2f;

    public SkeletonRenderer CharAni = null!;

    /// <summary>Where the friend eats.</summary>
    public Vector2 CarrotEndPos;

    public SkeletonRenderer DiceAni1 = null!, DiceAni2 = null!;

    /// <summary>Both dice, to be tapped together.</summary>
    public ClickableObject DiceTouch = null!;

    public MO427_TouchUI[] TouchUI = [];

    public int Dice1Number, Dice2Number;

    /// <summary>The keys of the task, of the sum, and of the friend's thanks.</summary>
    public string task = "", sum = "", thanks = "";

    private ScaleGuide? _calling;

    private bool IsRolled => !DiceTouch.Enabled;

    private MO427_TouchUI Right => TouchUI.First(static item => item.AnswerCheck);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => !Interact!.CanInteract ? [] : [new Move.Tap(IsRolled ? Right.Node : DiceTouch.Node)];

    protected override async Task Run()
    {
        if (IsFirstStage)
            await Pause(0.5f);
        CharAni.State.PlayOnce("touch");
        GiveTask(task, DiceTouch.Node);
        await SoundLoader.Quiet(Visit);
        if (!Interact!.CanInteract || IsRolled)
            return;
        SoundLoader.PlaySfxFromKey(MO427_SoundKey.c0162_13_spring);
        Call(DiceTouch.Node);
    }

    protected override void OnCreate()
    {
        WhenTapped(DiceTouch.Node, () => Roll().Forget());
        foreach (var item in TouchUI)
        {
            // It sits fast until the dice tell which one to pull out.
            item.NumberImage.IsSwitchedOn = item.Enabled = false;
            WhenTapped(item.Node, () => Judge(item));
        }
    }

    /// <summary>The dice call again and again until they roll.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (!IsRolled)
            Call(DiceTouch.Node);
        return base.OnNoReactionGuideStart(token);
    }

    /// <summary>These can be touched now.</summary>
    private void Call(params IEnumerable<Node> things)
    {
        _calling = new ScaleGuide(things, Swelling);
        _calling.Start();
    }

    private async Task Roll()
    {
        Close();
        DiceTouch.Enabled = false;
        SoundLoader.PlaySfxFromKey(MO427_SoundKey.MO408_rollingdown_6);
        await Task.WhenAll(Roll(DiceAni1, Dice1Number), Roll(DiceAni2, Dice2Number));
        askedSum = $"{Dice1Number} + {Dice2Number} = ?";
        foreach (var item in TouchUI)
        {
            item.NumberImage.PopUp(1, from: 0.9f);
            item.Enabled = true;
        }
        GiveTask(IsFirstStage ? MO427_SoundKey.kr_mo427_na2_02 : MO427_SoundKey.kr_mo427_na2_02_cut, DiceAni1.Node, DiceAni2.Node);
        if (!IsFirstStage)
            return;
        // Whoever doesn't know the carrots yet sees what can be touched.
        await SoundLoader.Quiet(Visit);
        if (Interact!.CanInteract)
            Call(TouchUI.Select(static item => item.Node));
    }

    /// <summary>Each die rolls as long and as fast as it likes.</summary>
    private async Task Roll(SkeletonRenderer die, int number)
    {
        die.State.Set(0, "roll", loop: true);
        die.TimeScale = Game.Random.Range(Least, Most);
        await Pause(Game.Random.Range(Least, Most));
        die.TimeScale = 1;
        die.State.Set(0, $"roll_{number}stop");
        await Pause(StopSeconds);
        SoundLoader.PlaySfxFromKey(MO427_SoundKey.mo411_dicefix_3);
    }

    private void Judge(MO427_TouchUI item)
    {
        if (item.AnswerCheck)
        {
            Hit();
            Close();
            Eat(item).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO427_SoundKey.c0361_12_blockfail);
        item.Node.SayNo();
        CharAni.State.PlayOnce("wrong");
        MissAndHelp();
        SwellForHelp(Right.Node);
        Rest(item).Forget();
    }

    /// <summary>As long as it shakes only the others can be touched.</summary>
    private async Task Rest(MO427_TouchUI item)
    {
        item.Enabled = false;
        await Pause(ShakeSeconds);
        item.Enabled = true;
    }

    private async Task Eat(MO427_TouchUI item)
    {
        SoundLoader.PlaySfxFromKey(MO427_SoundKey.mo503_03_touch);
        SoundLoader.PlaySfxFromKey(MO427_SoundKey.mn607_07_marimba);
        CharAni.State.Set(0, "correct", loop: true);
        foreach (var other in TouchUI.Where(other => other != item))
            other.NumberImage.ExFadeActive(false, 0.3f);
        item.Node.ScaleTo(Swelling, 0.5f).Ease(Ease.OutBack);
        await Pause(0.5f);
        await Explain(sum, DiceAni1.Node, DiceAni2.Node, item.NumberImage);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MO427_SoundKey.mo408_character_jump_2);
        var carrot = item.CarrotObject;
        await carrot.MoveBy(new(0, 190), PullSeconds).Ease(Ease.OutBack).Finished(Visit);
        foreach (var renderer in carrot.FindAll<Renderer>())
            renderer.SortingOrder = 50;
        carrot.MoveTo(CarrotEndPos, FlySeconds).Ease(Ease.InOutQuad);
        carrot.TurnLocalTo(60, FlySeconds);
        carrot.ScaleTo(0.75f, FlySeconds);
        await Pause(FlySeconds);
        CharAni.State.Set(0, "eat", loop: true);
        SoundLoader.PlaySfxFromKey(MO427_SoundKey.Munch);
        carrot.ScaleTo(0, FlySeconds);
        await Pause(0.4f);
        await Task.WhenAll(Say(thanks), Pause(FlySeconds));
        CharAni.State.Set(0, "clear", loop: true);
        await CompleteStage(MO427_SoundKey.mn401_02_stageclear);
    }

    private void Close()
    {
        CloseTurn();
        _calling?.Stop();
    }
}
