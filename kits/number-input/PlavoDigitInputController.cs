namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>Lets the child type a number, and judges it when it says that it is done. It has as many boxes as the right answer has digits.</summary>
public sealed class PlavoDigitInputController : Component, IKnowsNextMoves
{
    private const float BlinkSeconds = 0.8f;
    private const int Blinks = 3;

    public PlavoDigitInputField inputField = null!;
    public PlavoNumberSelector numberSelector = null!;

    /// <summary>What is heard of a digit, of one that is taken back, and of the end; nothing where a key is empty.</summary>
    public string numberSound = "", eraseSound = "", confirmSound = "";

    /// <summary>So long after its last digit a number is judged by itself; where this is 0, it waits for the tick.</summary>
    public float judgesAfter;

    private CancellationTokenSource? _hint;
    private int _presses;

    /// <summary>Told each time the child is done.</summary>
    public event Action<EResult>? Answered;

    public int CorrectNumber { get; private set; }

    private string Answer => CorrectNumber.ToString(System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>Asks for a number.</summary>
    public void SetUp(int correctNumber)
    {
        CorrectNumber = correctNumber;
        EndHint();
        inputField.SetUp(Answer.Length);
    }

    /// <summary>Shows the answer three times. Then the boxes stay empty until the child presses a key.</summary>
    public async Task PlayHint()
    {
        EndHint();
        inputField.ClearValue();
        _hint = CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token);
        var token = _hint.Token;
        inputField.Preview(Answer);
        for (var i = 1; i < Blinks * 2; i++)
        {
            await Wait.Seconds(BlinkSeconds, token);
            inputField.Preview(i % 2 == 0 ? Answer : "");
        }
    }

    /// <summary>Judges at once what the child has given without the keys, also where it has too few digits, or more than there are boxes.</summary>
    public void Enter(string number)
    {
        EndHint();
        inputField.ClearValue();
        foreach (var digit in number.Take(inputField.LimitDigit))
            inputField.TryAppendValue(digit - '0');
        Judge(number);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact.Above(Node) is { CanInteractAndNotInteracting: false } || inputField.LimitDigit == 0 || !numberSelector.Node.IsSwitchedOn ? [] : [new Move.Tap(numberSelector.NextButton(inputField.Digits, Answer))];

    IEnumerable<Move> IKnowsNextMoves.Mistakes() =>
        Interact.Above(Node) is { CanInteractAndNotInteracting: false } || inputField.LimitDigit == 0 || inputField.CurrentDigit > 0 || !numberSelector.Node.IsSwitchedOn ? [] : numberSelector.Mistakes(Answer);

    protected override void OnCreate() => numberSelector.Clicked += Press;

    private void Press(EButtonType key)
    {
        // What is full is judged in a moment, also if a finger touches a digit twice.
        if (judgesAfter > 0 && key is not (EButtonType.Erase or EButtonType.Confirm) && inputField.CurrentDigit == inputField.LimitDigit)
            return;
        EndHint();
        _presses++;
        switch (key)
        {
            case EButtonType.Erase:
                if (inputField.TryRemoveLastValue())
                    Play(eraseSound);
                break;
            case EButtonType.Confirm when inputField.CurrentDigit < inputField.LimitDigit:
                break;
            case EButtonType.Confirm:
                Play(confirmSound);
                Judge(inputField.Digits);
                break;
            // Where all boxes are full, the tick comes next.
            case var _ when !inputField.TryAppendValue((int)key):
                numberSelector.GetButton(EButtonType.Confirm).Pulse(1.25f);
                break;
            default:
                Play(numberSound);
                if (judgesAfter > 0 && inputField.CurrentDigit == inputField.LimitDigit)
                    JudgeSoon().Forget();
                break;
        }
    }

    private void Judge(string number)
    {
        Interact.Above(Node)?.Write(number, Answer);
        Answered?.Invoke(number == Answer ? EResult.Correct : EResult.Incorrect);
    }

    /// <summary>Unless the child presses something else meanwhile.</summary>
    private async Task JudgeSoon()
    {
        var presses = _presses;
        await Wait.Seconds(judgesAfter, Lifetime.Token);
        if (presses == _presses)
            Press(EButtonType.Confirm);
    }

    private void EndHint()
    {
        if (_hint is null)
            return;
        CancellationTokenUtils.ClearTokenSource(ref _hint);
        if (inputField.IsAlive)
            inputField.Preview(null);
    }

    private static void Play(string sound)
    {
        if (sound.Length > 0)
            SoundLoader.PlaySfxFromKey(sound);
    }
}
