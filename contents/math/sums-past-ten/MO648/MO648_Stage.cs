namespace Tovana.Contents.Math.MO648.Scripts;

/// <summary>The child gives both friends as many blocks as they want, and sees, or writes, how many these are together.</summary>
public sealed class MO648_Stage : StageBase, IKnowsNextMoves
{
    private const float Small = 0.5f, MoveSeconds = 0.8f, SmallY = -84, NumbersY = 88, LeftSmallX = -530, RightSmallX = -180, RightFriendX = -330;

    private const float RepeatSeconds = 4, BackSeconds = 0.5f, SecondsToSee = 2, WiggleAngle = 25, WiggleSeconds = 4;

    private const int Wiggles = 16;

    public MO648_Round round = null!;

    /// <summary>The shelves of both friends.</summary>
    public MO648_Side L = null!, R = null!;

    /// <summary>The two numbers with their plus, and the whole sum that follows them.</summary>
    public Node[] NumberBox = [];

    public Formula AnswerBox = null!;

    /// <summary>The box that never gets empty, and takes blocks back.</summary>
    public Node QuizBox = null!;

    public MO648_TrashBox TrashBox = null!;
    public MO648_QuizBlock[] quizBlocks = [];
    public HandWrite? handWrite;
    public ParticleSystem fx_correct = null!, stageClear = null!;

    private readonly Dictionary<Node, MO648_QuizBlock> _kinds = [];
    private bool _isHandWriting;

    protected override bool CountsSlips => true;

    // Its hints speak by themselves.
    public MO648_Stage() => noReactionGuideAttachMindSet = false;

    protected override string AskedSum => _isHandWriting ? $"{round.Left} + {round.Right} = ?" : "";

    private MO648_Side[] Sides => [L, R];

    /// <summary>Rods first: the shelves only know that both would fit.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Sides.SelectMany(static side => side.InTheWay).FirstOrDefault() is { } small ? [new Move.Drag(small, QuizBox)]
        : Array.Find(Sides, static side => !side.IsDone) is { } side
        && _kinds.Keys.Where(block => block.IsAlive && block.Parent == QuizBox && side.HasRoomFor(_kinds[block].Number)).MaxBy(block => _kinds[block].Number) is { } next
        ? [new Move.Drag(next, side.Node)] : [];

    protected override async Task Run()
    {
        foreach (var side in Sides)
            side.Place.Takes = piece => IsNew(piece) && side.HasRoomFor(_kinds[piece.Node].Number);
        TrashBox.Takes = piece => !IsNew(piece);
        TellAndAsk(TellWishes, IsFirstStage ? MO648_SoundKey.kr_mo648_na3_02 : MO648_SoundKey.kr_mo648_na3_06);
    }

    /// <summary>Both numbers can be read above the shelves, too.</summary>
    private async Task TellWishes()
    {
        if (IsFirstStage)
            await Explain(MO648_SoundKey.kr_mo648_na3_01, [.. _kinds.Keys]);
        await Wish(L, round.LeftWish, NumberBox[0]);
        await Wish(R, round.RightWish, NumberBox[^1]);
    }

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (IsFirstStage)
            ShowStep(Demonstrate);
    }

    /// <summary>How a tower grows, and how it gets smaller again, for whoever doesn't begin at once.</summary>
    private async Task Demonstrate(CancellationToken token)
    {
        await ShowNextMove(token);
        await SoundLoader.Quiet(token);
        QuizBox.Pulse(1.05f, times: 2);
        await Task.WhenAll(SoundLoader.Say(MO648_SoundKey.kr_mo648_na3_03, token), Wait.Seconds(RepeatSeconds, token));
        await ShowNextMove(token);
        await Wait.Seconds(RepeatSeconds, token);
        await OnNoReactionGuideStart(token);
    }

    protected override void OnCreate()
    {
        foreach (var source in quizBlocks)
            Fill(source);
        AnswerBox.Node.IsSwitchedOn = false;
        // Whoever has written it knows it already.
        if (!round.IsWritten)
            AnswerBox.Ask(AnswerBox.Parts.Count - 1);
        if (handWrite is null)
            return;
        handWrite.Node.IsSwitchedOn = false;
        handWrite.OnWrong += ExplainRods;
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (_isHandWriting)
        {
            await handWrite!.Remind(MO648_SoundKey.kr_mo648_na3_11, token);
            return;
        }
        var (side, wish) = L.IsDone ? (R, round.RightWish) : (L, round.LeftWish);
        side.friend.State.PlayOnce("greeting");
        foreach (var block in _kinds.Keys.Where(block => block.IsAlive && block.Parent == QuizBox))
            block.Pulse(1.1f, 0.5f, 2);
        await SoundLoader.Say(wish, token);
        await Hint(token);
    }

    private Task Wish(MO648_Side side, string wish, Node number)
    {
        side.friend.State.PlayOnce("greeting");
        return Explain(wish, side.Node, number);
    }

    /// <summary>Whether it comes out of the box, and not from a shelf.</summary>
    private bool IsNew(LoosePiece piece) => !Sides.Any(side => side.Has(piece.Node));

    private void Fill(MO648_QuizBlock source) => MakeLoose(source.Fill(), source);

    private void MakeLoose(Node block, MO648_QuizBlock kind)
    {
        _kinds[block] = kind;
        block.Area(new(MO648_QuizBlock.Size * MathF.Max(kind.Number, 1.6f), MO648_QuizBlock.Size * 1.6f));
        var piece = block.Add<LoosePiece>();
        piece.OnBeginDragEvent += (_, _) =>
        {
            SoundLoader.PlayFromKey(MO648_SoundKey.mo503_03_touch);
            // What comes from a shelf can go back there.
            if (!IsNew(piece))
                QuizBox.Pulse(1.05f, times: 2);
        };
        piece.Dropped += Judge;
        TrashBox.ShineFor(piece);
    }

    private void Judge(Drop drop)
    {
        var (piece, place, isRight) = drop;
        if (isRight && place == TrashBox)
        {
            SoundLoader.PlayFromKey(MO648_SoundKey.mn607_09_whoosh);
            _kinds.Remove(piece.Node);
            Array.Find(Sides, side => side.Has(piece.Node))!.GiveBack(piece.Node);
        }
        else if (isRight)
            Keep(piece, Array.Find(Sides, side => side.Place == place)!);
        // What comes from a shelf is no mistake.
        else if (IsNew(piece))
        {
            SoundLoader.PlayFromKey(MO648_SoundKey.MO406_impact_03);
            var full = Array.Find(Sides, side => side.Place == place);
            if (_kinds[piece.Node].IsRod)
                full?.MeanRod();
            // The hand shows at the first time already what has to go.
            TakeBack(needsHelp: Miss() || full?.InTheWay.Any() == true).Forget();
            // What is too much can go back there.
            if (MindSet.NeedsHelp(Misses))
                QuizBox.PunchTurn(4, 1);
            if (full is null)
                return;
            foreach (var small in full.InTheWay)
                small.PunchTurn(WiggleAngle, WiggleSeconds, Wiggles);
            full.Node.SayNo();
            SoundLoader.PlayFromKey(full.IsDone || !_kinds[piece.Node].IsRod ? MO648_SoundKey.TooMany
                : full.LacksRod ? MO648_SoundKey.OnesInTheWay
                : MO648_SoundKey.RodTooMany);
        }
        else
        {
            SoundLoader.PlayFromKey(MO648_SoundKey.mo523_02_back_02_01);
            // Some want to give it to the other tower.
            if (place is not null && Array.Find(Sides, side => side.Has(piece.Node))!.Place != place)
                SoundLoader.PlayFromKeyIfNotSaying(MO648_SoundKey.FromBox);
        }
    }

    /// <summary>Nothing can be taken until the block is back in the box.</summary>
    private async Task TakeBack(bool needsHelp)
    {
        await CloseFor(BackSeconds);
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    private void Keep(LoosePiece piece, MO648_Side side)
    {
        Hit();
        // From here it may be carried on.
        piece.Leave();
        var kind = _kinds[piece.Node];
        if (side.Keep(piece.Node, kind.IsRod) is { } rod)
            MakeLoose(rod, quizBlocks[0]);
        Fill(kind);
        var said = SpokenNumber.Say(side.blocks.Number);
        if (!side.IsDone)
            return;
        side.blocks.Fasten();
        SoundLoader.PlayFromKey(MO648_SoundKey.mo613_11_getcoin01);
        fx_correct.PlayOnce(side.Node.Position);
        side.friend.State.PlayOnce("correct");
        if (Array.TrueForAll(Sides, static side => side.IsDone))
            Finish(said).Forget();
    }

    private async Task Finish(float said)
    {
        Interact!.CanInteract = false;
        await Pause(said);
        QuizBox.ExFadeActive(false, 0.5f);
        if (handWrite is not null)
            await Write(handWrite);
        foreach (var sign in NumberBox)
            sign.IsSwitchedOn = false;
        AnswerBox.Node.IsSwitchedOn = true;
        foreach (var side in Sides)
            side.friend.State.Set(0, "clear", loop: true);
        await AnswerBox.Read(Visit);
        if (!IsLastStage)
            stageClear.PlayOnce();
        await CompleteStage(MO648_SoundKey.MO406_success_02, IsLastStage ? 0 : SecondsToSee);
    }

    /// <summary>Towers, their numbers and friends make room for the pad, and the towers come back.</summary>
    private async Task Write(HandWrite pad)
    {
        var places = Array.ConvertAll(Sides, static side => side.Node.LocalPosition);
        var beside = R.friend.Node.LocalPosition.X;
        R.friend.Node.MoveLocalXTo(RightFriendX, MoveSeconds).Ease(Ease.InOutQuad);
        Move(L, new(LeftSmallX, SmallY, 0), Small);
        Move(R, new(RightSmallX, SmallY, 0), Small);
        foreach (var (sign, x) in NumberBox.Zip([LeftSmallX, (LeftSmallX + RightSmallX) / 2, RightSmallX]))
            sign.MoveLocalTo(new Vector3(x, NumbersY, 0), MoveSeconds).Ease(Ease.InOutQuad);
        BeginTask(MO648_SoundKey.kr_mo648_na3_11);
        _isHandWriting = true;
        await pad.AskFromBelow($"{round.Left + round.Right}", MO648_SoundKey.mn415_clear_5);
        _isHandWriting = false;
        // The towers grow over them.
        foreach (var sign in NumberBox)
            sign.IsSwitchedOn = false;
        foreach (var (side, place) in Sides.Zip(places))
            Move(side, place, 1);
        R.friend.Node.MoveLocalXTo(beside, MoveSeconds).Ease(Ease.InOutQuad);
        await Pause(MoveSeconds);
    }

    /// <summary>Some count a rod as one.</summary>
    private void ExplainRods(string written)
    {
        if (written == $"{Sides.Sum(static side => side.blocks.Rods.Count + side.blocks.Ones.Count)}")
            SoundLoader.PlayFromKey(MO648_SoundKey.RodIsTen);
    }

    private static void Move(MO648_Side side, Vector3 to, float scale)
    {
        side.Node.ScaleTo(scale, MoveSeconds);
        side.Node.MoveLocalTo(to, MoveSeconds).Ease(Ease.InOutQuad);
    }
}
