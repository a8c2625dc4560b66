using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.PaperReading;

/// <summary>
/// Takes a photo of the sheet that the child shows, and marks all numbers in it. The child says whether its own is among them, or takes another
/// photo.
/// </summary>
public sealed class PaperCamera : Component, IKnowsNextMoves
{
    private const float SecondsToRead = 3, PhotoSeconds = 0.5f, VainSeconds = 1, SureOfSeven = 0.85f, SignHeight = 180;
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

    internal bool HasPhoto => sheet.IsSwitchedOn;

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

    /// <summary>Takes a photo and looks for numbers in it.</summary>
    private async Task Read()
    {
        // The child sees itself mirrored, but no mirrored number can be read.
        using var seen = mirror.GetTexture2DFromCamera(1, isMirrored: false);
        Stage.CloseTurn();
        if (seen is null)
        {
            await LookAgain();
            return;
        }
        SoundLoader.PlaySfxFromKey(PaperReader_SoundKey.Shutter);
        SoundLoader.StopNarration();
        _texture?.Dispose();
        _texture = CutToFrame(seen);
        var unitsPerPixel = mirror.size.X / _texture.Width;
        photo.Sprite = new Sprite(_texture) { PixelsPerUnit = 1 / unitsPerPixel };
        Show(isPhoto: true);
        // Until it is read there is nothing to decide.
        againButton.IsSwitchedOn = doneButton.IsSwitchedOn = false;
        mirror.Stop();
        await Wait.Seconds(PhotoSeconds, Lifetime.Token);
        foreach (var word in await WordsIn(_texture))
            if (word is { text.Length: > 0, boundingBox: [[var left, var top], _, [var right, var bottom], ..] })
            {
                var middle = new Vector2(left + right - _texture.Width, _texture.Height - top - bottom) / 2;
                // In print a 1 looks much like a 7.
                var text = word is { text: "7", confidence: < SureOfSeven } && _answer == "1" ? _answer : word.text;
                var number = PaperNumber.Add(sheet, text, middle * unitsPerPixel, new Vector2(right - left, bottom - top) * unitsPerPixel);
                Bind(number.Node, () => Bind(_large = number.ShowLarge(), static () => { }));
                _numbers.Add(number);
            }
        (againButton.IsSwitchedOn, doneButton.IsSwitchedOn) = (true, _numbers.Count > 0);
        if (_numbers.Count == 0)
        {
            _unread++;
            SoundLoader.PlayFromKey(PaperReader_SoundKey.WriteLarger);
            Stage.ReopenTurn();
            return;
        }
        SoundLoader.PlaySfxFromKey(PaperReader_SoundKey.NumberSeen);
        Stage.ReopenTurn();
        if (!Node.FindAbove<ShareData>()!.Node.GetOrAdd<PaperHabits>().IsFirst(PaperReader_SoundKey.PhotoTask))
            return;
        ShowNumber().Forget();
        await SoundLoader.Say(PaperReader_SoundKey.PhotoTask, Lifetime.Token);
    }

    /// <summary>Once the hand shows that a number in the photo can be touched, too, unless the child has touched something already.</summary>
    private async Task ShowNumber()
    {
        await Wait.Seconds(VainSeconds, Lifetime.Token);
        if (IsOpen && _numbers.Count > 0 && SoundLoader.IsSaying(PaperReader_SoundKey.PhotoTask))
            await Point(_numbers.ExPick().Node, Lifetime.Token);
    }

    /// <summary>The numbers in a photo. Whoever waits long for them hears that they are being read.</summary>
    private async Task<IReadOnlyList<CorvyOCRAPIWordInfo>> WordsIn(Texture texture)
    {
        var reading = APIManager.Instance.TextImageRecognition(Convert.ToBase64String(texture.ToJpeg()), HandwritingService.PhotoUpToTwenty).FirstOrDefaultAsync();
        Node? sign = null;
        if (await Task.WhenAny(reading, Wait.Seconds(SecondsToRead, Lifetime.Token)) != reading)
        {
            SoundLoader.PlayFromKey(Game.Random.Pick(s_reading));
            sign = sheet.Picture(Pictures.Get("hourglass not done"), default, SignHeight, SignOrder).Node;
            sign.PopUp();
        }
        try
        {
            return (await reading)?.corvyOcrApiResponseData?.words ?? [];
        }
        catch (APIException)
        {
            // Who can't read it has read nothing.
            return [];
        }
        finally
        {
            if (sign is not null)
            {
                sign.Destroy();
                SoundLoader.StopNarration();
            }
        }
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

    /// <summary>What is seen in the frame, without what the camera sees beside it.</summary>
    private Texture CutToFrame(Texture seen)
    {
        var scale = MathF.Min(seen.Width / mirror.size.X, seen.Height / mirror.size.Y);
        var (width, height) = ((int)(mirror.size.X * scale), (int)(mirror.size.Y * scale));
        return seen.Cut(new((seen.Width - width) / 2, (seen.Height - height) / 2, width, height));
    }

    private Task Point(Node button, CancellationToken token) =>
        HandGuideUtils.Show(Node.FindAbove<ShareData>()?.HandGuide, new Move.Tap(button))?.SequenceToUniTask(token) ?? Task.CompletedTask;
}
