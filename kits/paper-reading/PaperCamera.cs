namespace Tovana.Modules.PaperReading;

/// <summary>
/// Takes a photo of the sheet that the child shows, and marks all numbers in it. The child says whether its own is among them, or takes another
/// photo.
/// </summary>
public sealed partial class PaperCamera : Component, IKnowsNextMoves
{
    private const float SecondsToRead = 3, PhotoSeconds = 0.5f, VainSeconds = 1, SignHeight = 180;
    private const int SignOrder = 60;
    private const int FailuresBetweenHelps = 3;

    /// <summary>What is said while a photo takes long to read.</summary>
    private static readonly string[] s_reading = [PaperReader_SoundKey.LetMeRead1, PaperReader_SoundKey.LetMeRead2, PaperReader_SoundKey.LetMeRead3];

    public LiveCameraManager.LiveCameraManager mirror = null!;

    /// <summary>The photo, and below it what was read.</summary>
    public Node sheet = null!;
    public SpriteRenderer photo = null!;

    public Node shutterButton = null!, againButton = null!, doneButton = null!;

    /// <summary>Leads to a board, for whoever would rather write with its finger.</summary>
    public Node pencilButton = null!;

    /// <summary>How to show a sheet, and the button that tells it again.</summary>
    public PaperHelp help = null!;
    public Node helpButton = null!;

    /// <summary>Tells that there is no camera any more, or that it stays dark.</summary>
    public event Action? Lost;

    private readonly List<PaperNumber> _numbers = [];
    private Texture? _texture;
    private string _answer = "";
    private bool _isSolved;
    private int _unread, _helpedAfter;

    /// <summary>A number that is seen large, until the child touches that, the photo or any button.</summary>
    private Node? _large;

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    private bool IsOpen => Interact.Above(Node) is { CanInteractAndNotInteracting: true };

    public bool HasPhoto => sheet.IsSwitchedOn;

    /// <summary>Ends when the child has shown this number. The whole number counts: 14 is no 4.</summary>
    public async Task Ask(string answer)
    {
        (_answer, _isSolved, _unread, _helpedAfter) = (answer, false, 0, 0);
        await Wait.Until(() => _isSolved, Lifetime.Token);
    }

    /// <summary>Tells how to show a sheet, until the child closes that or its turn ends. There is nothing to photograph meanwhile.</summary>
    public async Task Explain(CancellationToken token)
    {
        var gate = Interact.Above(Node)!;
        gate.OnCanInteractChange += EndWithTurn;
        shutterButton.IsSwitchedOn = helpButton.IsSwitchedOn = pencilButton.IsSwitchedOn = false;
        using var pointing = CancellationTokenSource.CreateLinkedTokenSource(token);
        try
        {
            await help.Show(() => Point(help.CloseButton, pointing.Token).Forget(), token);
        }
        finally
        {
            pointing.Cancel();
            gate.OnCanInteractChange -= EndWithTurn;
        }
        (shutterButton.IsSwitchedOn, helpButton.IsSwitchedOn, pencilButton.IsSwitchedOn) = (!HasPhoto, !HasPhoto, true);

        void EndWithTurn(bool isOpen)
        {
            if (!isOpen)
                help.Close();
        }
    }

    /// <summary>The hand shows where help is.</summary>
    public Task PointAtHelp(CancellationToken token) => Point(helpButton, token);

    /// <summary>Shows what the camera sees; ends with the first picture.</summary>
    public async Task Look()
    {
        Show(isPhoto: false);
        await mirror.Play();
        if (!mirror.Available)
            Lost?.Invoke();
    }

    public void Stop() => mirror.Stop();

    /// <summary>Neither a photo nor what the camera saw last is seen any more.</summary>
    public void Clear()
    {
        Show(isPhoto: false);
        mirror.displayImage.Sprite = null;
    }

    /// <summary>Reminds a child who hesitates of the question, or of the tick when its number is in the photo.</summary>
    public async Task Remind(string question, CancellationToken token)
    {
        // The help speaks for itself.
        if (!help.IsOpen)
            await SoundLoader.Say(NextButton == doneButton ? PaperReader_SoundKey.PhotoTask : question, token);
        await Point(NextButton, token);
    }

    /// <summary>Calls this when the child taps a button in its turn.</summary>
    internal void Bind(Node button, Action call)
    {
        var touch = button.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => IsOpen;
        touch.OnClick += (_, _) =>
        {
            // Whoever goes on knows how.
            SoundLoader.StopSaying(PaperReader_SoundKey.PhotoTask);
            SoundLoader.PlayFromKey(PaperReader_SoundKey.NumberTouched);
            Interact.Above(Node)?.ClickInteraction();
            PutAway();
            call();
        };
    }

    bool IKnowsNextMoves.HelpsByItself => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => IsOpen && !_isSolved && _answer.Length > 0 ? [new Move.Tap(NextButton)] : [];

    protected override void OnCreate()
    {
        Bind(shutterButton, () => Read().Forget());
        Bind(againButton, () => TryAgain().Forget());
        Bind(doneButton, () => Judge().Forget());
        Bind(helpButton, () => Explain(Lifetime.Token).Forget());
        Bind(help.CloseButton, help.Close);
        // Whoever touches the red button there wants to go on, too.
        Bind(help.Node, help.Close);
        var beside = photo.Node.GetOrAdd<ClickableObject>();
        beside.ClickPredicate += (_, _) => _large is not null;
        beside.OnClick += (_, _) => PutAway();
        Show(isPhoto: false);
    }

    protected override void OnDestroy() => _texture?.Dispose();

    private Node NextButton => help.IsOpen ? help.CloseButton : !HasPhoto ? shutterButton : _numbers.Any(IsRight) ? doneButton : againButton;

    private void PutAway()
    {
        _large?.Destroy();
        _large = null;
    }

    private bool IsRight(PaperNumber number) => number.Text == _answer;

    private void Show(bool isPhoto)
    {
        (sheet.IsSwitchedOn, shutterButton.IsSwitchedOn, helpButton.IsSwitchedOn) = (isPhoto, !isPhoto, !isPhoto);
        (againButton.IsSwitchedOn, doneButton.IsSwitchedOn) = (isPhoto, isPhoto);
        foreach (var number in _numbers)
            number.Node.Destroy();
        _numbers.Clear();
        // With a photo there is little left to think about.
        Stage.NoReactionGuide?.SetInterval(isPhoto ? Hesitation.Short : Stage.noReactionGuideInterval);
    }

    private async Task Judge()
    {
        Stage.CloseTurn();
        if (_numbers.Any(IsRight))
        {
            Stage.Hit();
            _isSolved = true;
            return;
        }
        if (HandWrite_Write.IsLines(string.Concat(_numbers.Select(static number => number.Text)), _answer))
        {
            _unread++;
            SoundLoader.PlayFromKey(HandWriting_SoundKey.onlyLines);
        }
        else
        {
            Stage.Interact!.Write(_numbers[0].Text, _answer);
            Stage.Miss();
        }
        _numbers[0].Node.SayNo();
        // The photo stays: one sees what is wrong with it.
        await Wait.Seconds(PhotoSeconds, Lifetime.Token);
        Stage.ReopenTurn();
    }

    /// <summary>The camera looks again. After every third photo that was in vain the hand shows the pencil.</summary>
    private async Task TryAgain()
    {
        await LookAgain();
        var failures = Stage.Misses + _unread;
        // Whoever only takes a better photo needs no help.
        if (!mirror.Available || failures == _helpedAfter || failures % FailuresBetweenHelps != 0)
            return;
        _helpedAfter = failures;
        // First one hears why, and may take another photo meanwhile.
        await Wait.Seconds(VainSeconds, Lifetime.Token);
        await SoundLoader.Quiet(Lifetime.Token);
        if (HasPhoto || _isSolved || !Node.IsSwitchedOn)
            return;
        SoundLoader.PlayFromKey(PaperReader_SoundKey.UsePencil);
        await Point(pencilButton, Lifetime.Token);
    }

    private async Task LookAgain()
    {
        await Look();
        if (!mirror.Available)
            await Node.FindAbove<ShareData>()!.Node.GetOrAdd<PaperHabits>().TellOnce(PaperReader_SoundKey.WriteHere, Lifetime.Token);
        Stage.ReopenTurn();
    }

    private Task Point(Node button, CancellationToken token) =>
        HandGuideUtils.Show(Node.FindAbove<ShareData>()?.HandGuide, new Move.Tap(button))?.SequenceToUniTask(token) ?? Task.CompletedTask;
}
