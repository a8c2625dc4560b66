namespace Tovana.Modules.PaperReading;

/// <summary>
/// A robot that reads numbers up to ten. It holds a board on which the child writes with its finger; where there is a camera, the child can show
/// it a sheet of paper, too.
/// </summary>
[SoundsOf(typeof(HandWritingScene), typeof(LearningRobot))]
public sealed class PaperReader : Component
{
    private const float JoySeconds = 0.6f, PointSeconds = 1, ResultHeight = 180;
    private const int ResultOrder = 80;
    private const float Swollen = 1.06f;

    /// <summary>Beside the robot's head.</summary>
    private static readonly Vector2 s_result = new(-235, 445);

    public LearningRobot robot = null!;
    public HandWrite pad = null!;
    public PaperCamera paperCamera = null!;

    /// <summary>Shines around the board as long as nothing is written on it.</summary>
    public Node frame = null!;

    /// <summary>Leads from the board back to the camera.</summary>
    public Node cameraButton = null!;

    private string _question = "";
    private Node? _sign;
    private bool _isExcused;

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    /// <summary>Holds for all readers of the lecture.</summary>
    private PaperHabits Habits => Node.FindAbove<ShareData>()!.Node.GetOrAdd<PaperHabits>();

    private bool IsCamera => paperCamera.Node.IsSwitchedOn;

    /// <summary>Whether there is an answer that only waits for its own tick.</summary>
    private bool HasAnswer => IsCamera ? paperCamera.HasPhoto : !pad.IsKeypad && pad.write.IsWrite;

    /// <summary>On what the child has answered. Of the keys only the number above them is looked at.</summary>
    private Node Answered => IsCamera ? paperCamera.sheet : pad.IsKeypad ? pad.keypad.priview!.Node : pad.write.Node;

    /// <summary>Before the first question: where there is a camera, the robot comes and tells how to show it a sheet, until the child closes that.</summary>
    public async Task Introduce()
    {
        var token = Lifetime.Token;
        await FindCamera();
        if (!IsCamera)
            return;
        await Node.RiseFromBelow(token);
        await paperCamera.Look();
        if (IsCamera && Habits.IsFirst(PaperReader_SoundKey.ShowSheet))
        {
            paperCamera.PointAtHelp(token).Forget();
            await Wait.Seconds(PointSeconds, token);
            SoundLoader.PlaySfxFromKey(PaperReader_SoundKey.NumberTouched);
            Stage.OpenTurn();
            await paperCamera.Explain(token);
            Stage.CloseTurn();
        }
        paperCamera.Stop();
        await Node.SinkBelow(token);
        paperCamera.Clear();
    }

    /// <summary>Comes up from below, and is the child's turn until the number stands there. Then the robot scans it, says it, and goes.</summary>
    /// <param name="answer">A number from 1 to 10.</param>
    /// <param name="question">The key of what was asked. Whoever hesitates hears it again.</param>
    /// <param name="sign">Shows the number. Some children write on it, and hear where they can.</param>
    public async Task Ask(int answer, string question, Node? sign = null)
    {
        (_question, _sign, _isExcused) = (question, sign, false);
        var token = Lifetime.Token;
        await FindCamera();
        await Node.RiseToWriteOn(token);
        if (IsCamera)
            await paperCamera.Look();
        TellHow(token).Forget();
        var answers = new[] { pad.Ask($"{answer}"), paperCamera.Ask($"{answer}"), Wait.Until(() => _isExcused, token) };
        Stage.OpenTurn(question);
        var answered = Task.WhenAny(answers);
        KeepOneTick(answered, token).Forget();
        await await answered;
        if (_isExcused)
        {
            Stage.CloseTurn();
            paperCamera.Stop();
            await Node.SinkBelow(token);
            return;
        }
        await Wait.Seconds(JoySeconds, token);
        var scan = robot.Scan(Answered, PaperReader_SoundKey.Read.Of(answer), token);
        await Wait.Seconds(LearningRobot.SaysAfter, token);
        var result = ShowResult(answer);
        await scan;
        robot.Rejoice(1);
        paperCamera.Stop();
        await Node.SinkBelow(token);
        result.Destroy();
        // With the next question nobody shall see this answer again.
        pad.Clear();
        paperCamera.Clear();
    }

    /// <summary>The child has had enough: it needn't answer any more, and the robot goes.</summary>
    public void Excuse() => _isExcused = true;

    /// <summary>Helps a child who hesitates: the stage calls it in place of its own help.</summary>
    public Task Remind(CancellationToken token) => IsCamera ? paperCamera.Remind(_question, token) : pad.Remind(_question, token);

    protected override void OnCreate()
    {
        paperCamera.Bind(paperCamera.pencilButton, () => Change(writes: true).Forget());
        paperCamera.Bind(cameraButton, () => Change(writes: false).Forget());
        // The child goes on with its finger, and needn't wait for the camera with each question.
        paperCamera.Lost += () =>
        {
            Habits.Writes = true;
            Use(isCamera: false);
        };
        Use(isCamera: false);
        Node.IsSwitchedOn = false;
    }

    protected override void OnUpdate()
    {
        var canWrite = !IsCamera && !pad.IsKeypad && Stage.Interact is { CanInteract: true };
        frame.IsSwitchedOn = canWrite && !pad.write.IsWrite;
        if (canWrite && Game.Input.WentDown() && _sign?.ExGetSeenArea() is { } area && area.Contains(Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position).AsVector2()))
            PointToBoard();
    }

    private void PointToBoard()
    {
        Stage.Interact!.ClickInteraction();
        pad.write.Node.Pulse(Swollen, times: 2);
        if (!SoundLoader.IsSaying(PaperReader_SoundKey.WriteHere))
            SoundLoader.PlayFromKey(PaperReader_SoundKey.WriteHere);
    }

    private async Task FindCamera()
    {
        await paperCamera.mirror.InitializeAsync(Habits.Permission);
        Use(paperCamera.mirror.Available && !Habits.Writes);
    }

    /// <summary>Shows in print what the robot has read, while it says so.</summary>
    private Node ShowResult(int number)
    {
        var card = Node.Picture(Things.Card($"{number}", Colors.Yellow), s_result, ResultHeight, ResultOrder).Node;
        card.PopUp();
        SoundLoader.PlaySfxFromKey(PaperReader_SoundKey.NumberRead);
        return card;
    }

    /// <summary>The child answers in the other way, also to the questions that follow.</summary>
    private async Task Change(bool writes)
    {
        Habits.Writes = writes;
        Stage.CloseTurn();
        // A digit that still waits for the next one is no answer any more.
        pad.keypad.DoPriviewNumberClear();
        Use(!writes);
        if (writes)
            paperCamera.Stop();
        else
            await paperCamera.Look();
        TellHow(Lifetime.Token).Forget();
        Stage.ReopenTurn();
    }

    /// <summary>
    /// Whoever has had enough can end the lecture with its tick as long as the board is empty. Then only the board's own is there: nobody shall end all when
    /// it means one answer.
    /// </summary>
    private async Task KeepOneTick(Task answered, CancellationToken token)
    {
        if (Node.FindAbove<TickEntry>() is not { } entry)
            return;
        while (!answered.IsCompleted)
        {
            var hadAnswer = HasAnswer;
            entry.StepAside(hadAnswer);
            await Wait.Until(() => answered.IsCompleted || HasAnswer != hadAnswer, token);
        }
        entry.StepAside(false);
    }

    /// <summary>Whoever answers meanwhile knows how, and hears what is said of the answer.</summary>
    private async Task TellHow(CancellationToken token)
    {
        var line = IsCamera ? PaperReader_SoundKey.ShowSheet : PaperReader_SoundKey.WriteHere;
        var gate = Stage.Interact!;
        gate.OnCanInteractChange += CutOff;
        try
        {
            if (!IsCamera)
                await Habits.TellOnce(line, token);
            else
            {
                if (Habits.IsFirst(line))
                    await paperCamera.Explain(token);
                // The turn opens while this begins.
                await Wait.NextFrame(token);
                // The first time the hand shows which button is meant.
                if (gate is { CanInteractAndNotInteracting: true } && Habits.IsFirst(PaperReader_SoundKey.Shutter))
                    Stage.ShowStep();
            }
        }
        finally
        {
            gate.OnCanInteractChange -= CutOff;
        }

        void CutOff(bool isOpen)
        {
            if (!isOpen)
                SoundLoader.StopSaying(line);
        }
    }

    private void Use(bool isCamera)
    {
        (paperCamera.Node.IsSwitchedOn, pad.Node.IsSwitchedOn) = (isCamera, !isCamera);
        cameraButton.IsSwitchedOn = !isCamera && paperCamera.mirror.Available;
    }
}
