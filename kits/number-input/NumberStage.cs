namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>A question that is answered with a number. The pad comes up for it, and goes down again with the right answer.</summary>
public abstract class NumberStage : AskingStage
{
    private const float ComeSeconds = 0.7f, BoxesHeight = 190, Margin = 50;

    /// <summary>What is to be typed.</summary>
    public int answerNum;

    /// <summary>The boxes for the digits, and the pad.</summary>
    public Node keypad = null!;
    public PlavoDigitInputController input = null!;

    /// <summary>The key of the effect for a wrong number.</summary>
    public string wrongSound = "";

    /// <summary>The key of what to look at: whoever is wrong once more hears that in place of the reason.</summary>
    public string whereToLook = "";

    private float _way;

    /// <summary>Whether the right digits were typed in the wrong order: the child has read them, and needn't look again.</summary>
    private bool IsTurnedRound => input.inputField.Digits.Reverse().SequenceEqual($"{answerNum}");

    /// <summary>The digits, and as soon as there are enough what comes after them: to take one back, or to be done.</summary>
    protected override IEnumerable<Node> Choices => input.inputField.CurrentDigit < input.inputField.LimitDigit ? input.numberSelector.Digits : [input.numberSelector.GetButton(EButtonType.Erase), input.numberSelector.GetButton(EButtonType.Confirm)];

    /// <summary>Puts pad and boxes into the scene, each held by its middle; they wait below the screen.</summary>
    /// <param name="sound">The key of the effect for each key of the pad.</param>
    /// <param name="rows">Those of the pad: four short ones, or two long ones.</param>
    /// <param name="unit">What stands behind the boxes, like "cm".</param>
    public void AddKeypad(Vector2 keys, Vector2 boxes, Color color, string sound, int rows = 4, string unit = "")
    {
        var top = MathF.Max(keys.Y + (Things.Keypad(12 / rows, rows).Size.Y / 2), boxes.Y + (BoxesHeight / 2));
        _way = top + (Screen.Height / 2) + Margin;
        keypad = new Node("keypad", Node) { LocalPosition = new(0, -_way, 0) };
        input = keypad.Add<PlavoDigitInputController>(input =>
            (input.inputField, input.numberSelector, input.numberSound, input.eraseSound) =
            (PlavoDigitInputField.Add(keypad, boxes, unit), PlavoNumberSelector.Add(keypad, keys, color, rows: rows), sound, sound));
    }

    protected Task ShowKeypad()
    {
        input.SetUp(answerNum);
        return keypad.MoveBy(new(0, _way), ComeSeconds).Ease(Ease.OutBack).Finished(Visit);
    }

    /// <summary>The child's turn, until it has typed the right number.</summary>
    protected async Task ReadNumber()
    {
        var isRight = false;
        input.Answered += Judge;
        OpenTurn();
        await Wait.Until(() => isRight, Visit);
        input.Answered -= Judge;
        keypad.MoveBy(new(0, -_way), ComeSeconds);

        void Judge(EResult result)
        {
            if (result == EResult.Correct)
            {
                CloseTurn();
                Hit();
                isRight = true;
                return;
            }
            Refuse().Forget();
        }
    }

    /// <summary>A wrong number is still seen while it shakes, and makes room then.</summary>
    private async Task Refuse()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(wrongSound);
        Wrong();
        var needsHelp = Miss();
        await input.inputField.Node.SayNo().Finished(Visit);
        input.inputField.ClearValue();
        ReopenTurn();
        if (needsHelp)
            Help();
    }

    /// <summary>Whoever has typed a number, and waits, is asked for what is missing: the tick.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        input.inputField.CurrentDigit == input.inputField.LimitDigit ? Remind(NumberStage_SoundKey.kr_mn452_na_01_b, token) : base.RepeatTask(token);

    /// <summary>For a child who has typed many wrong numbers.</summary>
    protected virtual void Help() => input.PlayHint().Forget();

    /// <summary>How somebody reacts to a wrong number.</summary>
    protected virtual void Wrong()
    {
        if (Misses % 2 == 1 && !IsTurnedRound)
            SoundLoader.PlayFromKey(whereToLook);
    }
}
