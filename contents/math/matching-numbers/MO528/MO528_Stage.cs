namespace Tovana.Contents.Math.MO528.Scripts;

/// <summary>
/// Somebody travels over two dots that make a number together. The child pulls the traveller along, or touches the dots; the first time
/// it only looks on.
/// </summary>
public sealed partial class MO528_Stage : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const float FlySeconds = 0.5f, TurnSeconds = 0.2f, TurnWay = 50, Tolerance = 10, PopSeconds = 1, PopFrom = 0.7f, SecondsToNumber = 1.2f, SecondsToGoOn = 3, LookSeconds = 4.5f;

    /// <summary>So far before a dot nobody hides its number.</summary>
    private const float Before = 150;

    /// <summary>Whoever lets go so near the goal has chosen the last dot on its way.</summary>
    private const float NearGoal = 260;

    private readonly List<MO528_ClickItem> _selectItemList = [];
    private Vector3 _firstPos, _beforePos;
    private Node? _loopSound;

    /// <summary>The dots over which the child has pulled the traveller, or a finger between two others.</summary>
    private readonly List<MO528_ClickItem> _passed = [];

    /// <summary>The dot to which a finger has drawn a way from the first one: the traveller goes there next.</summary>
    private MO528_ClickItem? _next;

    /// <summary>The dots; the first two make the number.</summary>
    public MO528_ClickItem[] quizItemObjList = [];
    public MO528_DragItem dragItem = null!;
    public SkeletonRenderer traveller = null!;
    public MO528_LineCreater lineCreater = null!;

    /// <summary>Where the way ends, and the number there.</summary>
    public Node resultObj = null!, resultNumObj = null!;
    public ParticleSystem successParticle = null!;

    /// <summary>The key of what the traveller sounds like.</summary>
    public string loop = "";
    public int number;

    /// <summary>Whether the traveller turns its nose ahead, like a rocket; others only look to the left or to the right.</summary>
    public bool turns;

    /// <summary>How its nose is turned before it starts, in degrees.</summary>
    public float firstTurn;
    public bool isDemonstration;

    /// <summary>Whether the number at the end comes only while it is said.</summary>
    public bool hidesNumber;

    /// <summary>Whoever has reached a right dot is asked for the other.</summary>
    protected override bool IsBegun => _selectItemList is [var only] && quizItemObjList.Take(2).Contains(only);

    Node IShowsOnCard.OnCard => traveller.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => quizItemObjList.Take(2).Select(static dot => dot.Node);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is not { CanInteract: true } ? []
        : _selectItemList is [var only] && !quizItemObjList.Take(2).Contains(only) ? []
        : quizItemObjList.Take(2).Where(static dot => !dot.selectOn).Select(static dot => new Move.Tap(dot.Node));

    protected override void OnCreate()
    {
        base.OnCreate();
        resultNumObj.IsSwitchedOn = !hidesNumber;
    }

    protected override Task Run()
    {
        WrongPair.Learn(from right in quizItemObjList.Take(2) from wrong in quizItemObjList.Skip(2) select (right.number, wrong.number), number).Forget();
        _firstPos = _beforePos = dragItem.Node.Position;
        foreach (var dot in quizItemObjList)
        {
            WhenTapped(dot.Node, () => Choose(dot));
            dot.Slid += way => Connect(dot, way);
        }
        dragItem.BeginDragPredicate += (_, _) => Interact is { CanInteractAndNotInteracting: true };
        dragItem.OnBeginDragEvent += (_, _) =>
        {
            Interact!.AddInteractionCount();
            _passed.Clear();
            lineCreater.Through(Last);
            SoundLoader.PlaySfxFromKey(MO528_SoundKey.drag);
            Hum(true);
        };
        dragItem.OnDragEvent += (_, _) =>
        {
            if (Vector3.Distance(_beforePos, dragItem.Node.Position) > TurnWay)
                LookAhead(_beforePos, dragItem.Node.Position);
        };
        dragItem.OnEndDragEvent += (_, _) =>
        {
            Interact!.RemoveInteractionCount();
            Hum(false);
            var isAtGoal = Vector3.Distance(dragItem.Node.Position, (resultObj.Position + resultNumObj.Position) / 2) < NearGoal;
            if (dragItem.Below is null && !isAtGoal)
                _passed.Clear();
            if (dragItem.Below is { selectOn: false } dot)
                Choose(dot);
            // Whoever has come there too early hears what is still missing on the way.
            else if (isAtGoal && Interact.CanInteract && !IsBegun)
                SoundLoader.PlayFromKey(_selectItemList.Count == 0 ? MO528_SoundKey.NoNumbers : MO528_SoundKey.JustOne);
            else if (isAtGoal && Interact.CanInteract)
                AskShortly();
        };
        dragItem.triggerEnterOn += dot =>
        {
            _passed.Add(dot);
            if (_selectItemList.Count > 0 || !Interact!.CanInteract)
                return;
            _selectItemList.Add(dot);
            Mark(dot);
        };
        dragItem.triggerStayOn += Choose;
        return Begin();
    }

    private async Task Begin()
    {
        if (!isDemonstration)
        {
            GiveTask(MO528_SoundKey.narr[Index], traveller.Node, resultNumObj);
            if (!hidesNumber)
                return;
            await Pause(SecondsToNumber);
            SpringUp(resultNumObj);
            return;
        }
        await Pause(0.5f);
        await Explain(MO528_SoundKey.narr[Index], traveller.Node, resultNumObj);
        foreach (var dot in quizItemObjList.Take(2))
            await Reach(dot);
        await Succeed();
    }

    private static void SpringUp(Node number) => number.PopUp(PopSeconds, PopFrom).Ease(Ease.OutElastic);

    private void Choose(MO528_ClickItem dot)
    {
        if (dot.selectOn || !Interact!.CanInteract)
            return;
        CloseTurn();
        dragItem.LetGo();
        Judge(dot).Forget();
    }

    private async Task Judge(MO528_ClickItem dot)
    {
        await Reach(dot);
        if (_selectItemList.Count < 2)
        {
            LetGoOn();
            if (_next is { } next)
                Choose(next);
            _next = null;
        }
        else if (_selectItemList.Sum(static dot => dot.number) == number)
        {
            Hit();
            await Succeed();
        }
        else
            await Fail();
    }

    /// <summary>Whoever thinks that one number was all soon hears to go on.</summary>
    private void LetGoOn()
    {
        NoReactionGuide?.SetFirstDelayDuration(_selectItemList.Count == 1 ? SecondsToGoOn : noReactionGuideInterval);
        ReopenTurn();
    }

    /// <summary>Marks a dot and says its number. With the second one it is heard whether both are right.</summary>
    private void Mark(MO528_ClickItem dot)
    {
        dot.selectOn = true;
        if (_selectItemList.Count == 1)
            SoundLoader.PlaySfxFromKey(MO528_SoundKey.touch_0);
        SpokenNumber.Say(dot.number);
    }

    private string Sum(MO528_ClickItem one, MO528_ClickItem other) =>
        MO528Scene.Sum([.. quizItemObjList.Select(static dot => dot.number)], Array.IndexOf(quizItemObjList, one), Array.IndexOf(quizItemObjList, other));

    private async Task Succeed()
    {
        SoundLoader.PlaySfxFromKey(MO528_SoundKey.touch_1);
        foreach (var dot in _selectItemList)
            successParticle.PlayOnce(dot.Node.Position);
        // Its number is said meanwhile.
        await LeaveDot(Last, FlySeconds);
        await Fly(resultObj.Position, 1);
        foreach (var other in quizItemObjList.Except(_selectItemList))
            other.Node.ExFadeTo(0, 1);
        traveller.State.Set(0, "correct", loop: true);
        await Pause(0.5f);
        var pair = quizItemObjList;
        foreach (var dot in pair.Take(2))
        {
            SpokenNumber.Say(dot.number);
            SpringUp(dot.Node);
            await Pause(PopSeconds);
        }
        SpringUp(resultNumObj);
        await Say(Sum(pair[0], pair[1]));
        lineCreater.Show(true);
        var praised = Say(Index % 2 == 0 ? MO528_SoundKey.ThereYouAre : MO528_SoundKey.GoodWay);
        if (!IsLastStage)
        {
            Node.Effect(Particles.Clear, order: 100).PlayOnce();
            // Time to look at the way.
            await RingOut(MO528_SoundKey.stageClear, LookSeconds);
            lineCreater.Show(false);
        }
        await praised;
        CompleteStage();
    }

    private async Task Fail()
    {
        // It counts before it is told: else the same reason would be cut off the second time.
        var needsHelp = Miss();
        SoundLoader.PlaySfxFromKey(MO528_SoundKey.fail);
        foreach (var dot in _selectItemList)
            dot.Node.SayNo();
        LookAhead(dragItem.Node.Position, _firstPos);
        await Pause(0.6f);
        SoundLoader.PlayFromKey(Sum(_selectItemList[0], _selectItemList[1]));
        SoundLoader.PlaySfxFromKey(MO528_SoundKey.back);
        await FlyBack();
        foreach (var dot in _selectItemList)
            dot.selectOn = false;
        _selectItemList.Clear();
        LetGoOn();
        if (!needsHelp)
            return;
        SwellForHelp(quizItemObjList.Take(2).Select(static dot => dot.Node));
        ShowNextMove(Visit).Forget();
    }
}
