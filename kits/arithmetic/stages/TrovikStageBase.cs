namespace Tovana.Modules.Common.Trovik._7th.MathOperation;

/// <summary>A stage about a sum. Its course is one method, in which it asks the child for one thing after the other.</summary>
public abstract class TrovikStageBase : StageBase
{
    /// <summary>The question marks to which a number may be carried.</summary>
    private IReadOnlyList<NumberBox> _missing = [];

    /// <summary>Looks on, and is happy about each right touch.</summary>
    public SkeletonRenderer? friend;

    /// <summary>Heard beside the number that turns up when the child touches what covers it.</summary>
    protected virtual string TouchedKey => "";

    /// <summary>Heard at the end of each stage; of the last one only where it <see cref="StageBase.RingsAtEnd"/>.</summary>
    protected virtual string ClearedKey => TrovikMathOperationCommonSound.mn415_clear_5;

    /// <summary>How long after that the next stage covers this one.</summary>
    protected virtual float SecondsToCover => 1;

    private TrovikMathOperationShareData ShareData => (TrovikMathOperationShareData)shareData!;

    protected override async Task Run()
    {
        await StartStageAsync();
        if (!IsLastStage || RingsAtEnd)
        {
            SoundLoader.PlayFromKey(ClearedKey);
            await Pause(SecondsToCover);
        }
        CompleteStage();
    }

    /// <summary>The whole course, up to the last word.</summary>
    protected abstract Task StartStageAsync();

    /// <summary>Says a task, and waits until the child has touched one of the things that are meant.</summary>
    /// <param name="task">Its key; empty where it has just been said.</param>
    /// <param name="isShown">Whether the hand shows it at once, and not only to a child who hesitates.</param>
    public Task<T> Ask<T>(string task, bool isShown, params IReadOnlyList<T> things) where T : Askable => Ask(task, isShown, isRight: true, things);

    /// <param name="isRight">Whether the touch is an answer; else it only makes something happen.</param>
    public Task<T> Ask<T>(string task, bool isShown, bool isRight, params IReadOnlyList<T> things) where T : Askable => AskFor(things, task, isShown, isRight, []);

    /// <summary>The same for one thing: the hand shows it at once, and the numbers that lead to it swell.</summary>
    public Task<T> AskAbout<T>(IReadOnlyList<Node> numbers, string task, T thing, bool isRight = true) where T : Askable => AskFor([thing], task, isShown: true, isRight, numbers);

    /// <summary>Asks for the next of several things.</summary>
    /// <param name="task">Its key; empty where the task stays the same.</param>
    protected Task<T> AskNext<T>(string task, params IReadOnlyList<T> things) where T : Askable => AskFor(things, task, isShown: false, isRight: true, [], goesOn: true);

    /// <summary>
    /// Many think that a number which stands there already, such as the whole, belongs where another one is missing. Whoever carries it there hears what it
    /// would make, until the missing one is found.
    /// </summary>
    /// <param name="sum">What is asked: "8 + ? = 11".</param>
    /// <param name="missing">The question mark, or those that mean the same.</param>
    protected void HearBrought(string sum, IReadOnlyList<NumberBox> missing, IReadOnlyList<NumberBox> numbers)
    {
        (askedSum, _missing) = (sum, missing);
        foreach (var place in missing)
            place.Node.GetOrAdd<DropPlace>().Takes = static _ => false;
        foreach (var number in numbers.Where(static number => number.Node.Get<LoosePiece>() is null))
            number.Node.Add<LoosePiece>().Dropped += drop => Judge(number, drop);
    }

    private void Judge(NumberBox number, Drop drop)
    {
        if (_missing.FirstOrDefault(box => box.Node == drop.Place?.Node) is not { } place || number.Text == place.Text)
            AskShortly();
        else
            TellWhy(int.Parse(number.Text)).Forget();
    }

    /// <summary>Nothing is judged in these tasks, so it is no mistake.</summary>
    private async Task TellWhy(int brought)
    {
        if (WrongSum.Tell(askedSum, brought) is { } reason)
            await Say(await SoundLoader.Join(reason));
    }

    private async Task<T> AskFor<T>(IReadOnlyList<T> things, string task, bool isShown, bool isRight, IReadOnlyList<Node> numbers, string question = "", bool goesOn = false) where T : Askable
    {
        T? touched = null;
        // They shine while the task is said, and take a touch when the gate is open.
        foreach (var thing in things)
        {
            thing.IsAsked = true;
            thing.OnClick += Take;
        }
        if (question.Length > 0)
            TellAndAsk(() => Explain(question, numbers), task);
        else if (task.Length > 0)
            GiveTask(task, numbers);
        else if (goesOn)
            ReopenTurn();
        else
            OpenTurn();
        if (isShown)
            ShowStep();
        await Wait.Until(() => touched is not null, Visit);
        return touched!;

        void Take(PointerEvent pointer, ClickableObject thing)
        {
            foreach (var other in things)
            {
                other.IsAsked = false;
                other.OnClick -= Take;
            }
            CloseTurn();
            (askedSum, _missing) = ("", []);
            if (isRight)
            {
                Hit();
                Celebrate(thing.Node);
            }
            touched = (T)thing;
        }
    }

    /// <summary>Asks for a number that turns up when it is touched, and is said. What shows the same number elsewhere turns up with it.</summary>
    public Task Find(string task, params IReadOnlyList<NumberBox> boxes) => Find("", [], task, boxes);

    /// <param name="question">What is asked before the child is told where to touch.</param>
    /// <param name="about">What the question names: that swells meanwhile.</param>
    public async Task Find(string question, IReadOnlyList<Node> about, string task, params IReadOnlyList<NumberBox> boxes)
    {
        foreach (var box in boxes)
            box.Show(TileLook.Asked);
        var touched = await AskFor(boxes, task, isShown: true, isRight: true, about, question);
        foreach (var same in boxes.Where(box => box != touched))
            ShareData.PlayRandomParticle(same.Node.ExGetSeenMiddle());
        SoundLoader.PlaySfxFromKey(TouchedKey);
        foreach (var box in boxes)
            box.Show(TileLook.Marked);
        await touched.Complete();
        await Pause(SpokenNumber.Say(int.Parse(touched.Text)));
    }

    /// <summary>A little effect where something went right, and a happy friend.</summary>
    public void Celebrate(Node thing)
    {
        ShareData.PlayRandomParticle(thing.ExGetSeenMiddle());
        friend?.State.PlayOnce("correct");
    }

    /// <summary>Lets the hand show what is right now, beside all else.</summary>
    public void ShowTheWay() => ShowNextMove(Visit).Forget();

    /// <summary>Says a line to its end.</summary>
    public Task Speak(string soundKey) => Say(soundKey);

    /// <summary>Waits, unless the stage is left.</summary>
    public Task Rest(float seconds) => Pause(seconds);

    /// <summary>Says a line while things swell one after the other.</summary>
    public Task Tell(string soundKey, IReadOnlyList<Node> things) => Explain(soundKey, things);
}
