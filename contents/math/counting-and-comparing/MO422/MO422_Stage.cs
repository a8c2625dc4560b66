namespace Tovana.Contents.Math.MO422;

/// <summary>Some animals have nothing to eat: the child brings them the tray with as much as is missing, or taps it.</summary>
public sealed class MO422_Stage : StageBase
{
    private const float Blink = 0.4f, FadeSeconds = 0.4f, RumbleSeconds = 1.7f;

    private static readonly string[] s_rests = ["idle", "idle2", "curious", "smile"];

    public SkeletonRenderer[] animals = [];

    /// <summary>The trays, and which of them is right.</summary>
    public LoosePiece[] foods = [];

    public int answerCount;

    /// <summary>Where the animals are.</summary>
    public DropPlace answer = null!;

    /// <summary>The food that is there, what the right tray brings, and its shadow.</summary>
    public Node left = null!, right = null!, effect = null!;

    /// <summary>How many animals there are, and for how many the right tray brings food.</summary>
    public Node bigNumber = null!, smallNumber = null!;

    /// <summary>The keys of the task and of the sum.</summary>
    public string task = "", sum = "";

    private Task _rumbling = Task.CompletedTask;

    private LoosePiece Right => foods[answerCount];

    protected override void OnCreate()
    {
        right.IsSwitchedOn = effect.IsSwitchedOn = smallNumber.IsSwitchedOn = false;
        answer.Takes = piece => piece == Right;
        answer.Spot = null;
        foreach (var food in foods)
        {
            food.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(MO422_SoundKey.mo503_03_touch);
            food.Dropped += drop =>
            {
                if (!drop.IsRight)
                    SoundLoader.PlayFromKey(MO422_SoundKey.mo523_02_back_02_01);
                Judge(food, drop.IsRight);
            };
            food.Tapped += _ => Tap(food);
        }
    }

    protected override bool CountsSlips => true;

    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        animals.Rest(s_rests, Visit).Forget();
        GiveTask(task, left, bigNumber);
        // Until one hears of those who have nothing.
        if (IsFirstStage)
            await Pause(2.5f);
        for (var i = 0; i < 4 && !right.IsSwitchedOn; i++)
        {
            if (!effect.IsSwitchedOn)
                SoundLoader.PlaySfxFromKey(MO422_SoundKey.mo404_09_blinkloop_02);
            effect.IsSwitchedOn = !effect.IsSwitchedOn;
            await Pause(Blink);
        }
    }

    private void Tap(LoosePiece food)
    {
        Interact!.ClickInteraction();
        SoundLoader.PlayFromKey(MO422_SoundKey.mo503_03_touch);
        if (food == Right)
            food.Settle(answer);
        Judge(food, food == Right);
    }

    private void Judge(LoosePiece food, bool isRight)
    {
        if (isRight)
        {
            Hit();
            Feed().Forget();
            return;
        }
        if (_rumbling.IsCompleted)
            _rumbling = Rumble();
        // Whoever errs again is told whom to count: one sees who has nothing.
        var line = food != Right && Misses % 2 == 1 ? MO422_SoundKey.Hungry : "";
        MissAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(line);
    }

    /// <summary>Whoever got the wrong tray is still hungry. That is seen and heard to its end, however many trays come meanwhile.</summary>
    private async Task Rumble()
    {
        animals[^1].State.PlayOnce("wrong");
        SoundLoader.PlaySfxFromKey(MO422_SoundKey.fail_cha);
        await Pause(1);
        if (right.IsSwitchedOn)
            return;
        SoundLoader.PlaySfxFromKey(MO422_SoundKey.mn408_02_stomach_02);
        await Pause(RumbleSeconds);
    }

    private async Task Feed()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MO422_SoundKey.mn607_07_marimba);
        Right.Node.IsSwitchedOn = effect.IsSwitchedOn = false;
        right.IsSwitchedOn = true;
        right.Pulse(1.2f);
        smallNumber.PopUp();
        animals[^1].State.PlayOnce("correct");
        await Pause(MathF.Max(1, animals[^1].Call(Cry.Joy)));
        await Explain(sum, left, right, bigNumber);
        bigNumber.Pulse(1.3f, 1);
        await Pause(1.2f);
        SoundLoader.PlaySfxFromKey(MO422_SoundKey.Munch);
        foreach (var animal in animals)
            animal.State.Set(0, "eat", loop: true);
        foreach (var number in new[] { bigNumber, smallNumber })
            number.ExFadeActive(false, FadeSeconds);
        foreach (var food in new[] { left, right }.SelectMany(static root => root.Children))
            food.ScaleTo(0, 1.4f);
        await Pause(0.6f);
        await Pause(animals[0].CallInTurn(Cry.Yummy));
        await Pause(animals[^1].CallInTurn(Cry.Thanks));
        await Pause(0.4f);
        foreach (var animal in animals)
            animal.State.Set(0, "clear", loop: true);
        await CompleteStage(MO422_SoundKey.mn401_02_stageclear);
    }
}
