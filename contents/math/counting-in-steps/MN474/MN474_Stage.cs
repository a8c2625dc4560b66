namespace Tovana.Contents.Math.MN474;

/// <summary>
/// One row of islands, on which the hero jumps over every other one. In the first stages the child carries it on or taps where it lands; later
/// it finds the number of that island on a card.
/// </summary>
public sealed class MN474_Stage : CustomShareDataStage<MN474_ShareData>, IKnowsNextMoves
{
    private const int Step = 2, Jumps = 4;
    private const float NearView = 300, ViewX = -140, LastViewX = 320, ViewPerJump = 250, TopRow = 200, RowHeight = 135, JumpSeconds = 0.767f, JumpHeight = 80, FlySeconds = 3;

    /// <summary>The island on which this row begins.</summary>
    public int start;

    /// <summary>The cards to choose from, in the stages that ask for numbers.</summary>
    public NumberChoice? quizs;

    /// <summary>The keys of what is said before the child's turn, and after the last jump.</summary>
    public string[] opening = [];
    public string closing = "";

    private int _areaNumber, _moveCount;

    protected override bool CountsSlips => quizs is null;

    private int Target => _areaNumber + Step;

    private Island AnswerBlock => customShareData.Block(Target);

    private SkeletonRenderer Hero => customShareData.hero;

    private IEnumerable<int> Row => Enumerable.Range((Index * MN474_ShareData.RowLength) + 1, MN474_ShareData.RowLength);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } && quizs is null && _moveCount < Jumps ? [new Move.Tap(AnswerBlock.Node)] : [];

    public override void DeactivateStage()
    {
        customShareData.piece.Dropped -= Drop;
        base.DeactivateStage();
    }

    protected override async Task Run()
    {
        _areaNumber = start;
        customShareData.piece.Enabled = quizs is null;
        // Whoever lets go of something over a cloud hasn't chosen the number below it.
        foreach (var (i, island) in customShareData.numberBlockList.Index())
            island.Node.Get<DropPlace>()!.Room = i / MN474_ShareData.RowLength == Index ? 1 : 0;
        if (quizs is not null)
        {
            quizs.Answered += (card, isRight) =>
            {
                if (isRight)
                {
                    Burst(card.Node);
                    Correct(isCarried: false).Forget();
                }
                else
                    Refuse(quizs.WhyNot(card));
            };
        }
        else
            customShareData.piece.Dropped += Drop;
        foreach (var number in Row)
        {
            var island = customShareData.Block(number);
            var place = island.Node.Get<DropPlace>()!;
            // Whoever carries a card there has chosen it: only its number counts, and nobody has to do so.
            if (quizs is not null)
                (place.Takes, place.Wants, place.Room) = (quizs.IsRight, static _ => false, Jumps);
            else
            {
                place.Takes = _ => number == Target;
                WhenTapped(island.Node, () => Judge(number == Target, island));
            }
        }
        if (IsFirstStage)
        {
            Hero.State.PlayOnce("appear");
            await Pause(Hero.Call(Cry.Hello));
            await Say(opening[0]);
        }
        else
            await FlyToNextRow();
        customShareData.Block(start).Number.Look(NumeralLook.Glowing);
        Look(1);
        AskForNumber();
        if (!IsFirstStage)
        {
            TellAndAsk(TellOfRow, opening[^1]);
            return;
        }
        // Nobody can know yet how he jumps.
        foreach (var line in opening[1..^1])
            await Say(line);
        GiveTask(opening[^1]);
        ShowStep(ShowAnswer);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await Wait.Seconds(Hero.Call(Cry.Wonder), token);
        await RepeatTask(token);
        await ShowAnswer(token);
    }

    private async Task TellOfRow()
    {
        foreach (var line in opening[..^1])
        {
            Hero.State.PlayOnce("smile");
            await Say(line);
        }
    }

    private async Task FlyToNextRow()
    {
        customShareData.ShowRow(Index);
        SoundLoader.PlaySfxFromKey(MN474_SoundKey.c0261_11_blinkwhoosh_02);
        await Hero.Go(customShareData.Block(start).Landing.Position, Gait.Fly, Visit, FlySeconds);
        customShareData.piece.KeepHome();
    }

    private Task ShowAnswer(CancellationToken token) => quizs is null
        ? HandGuideUtils.Click(shareData?.HandGuide, AnswerBlock.Node.Position)?.SequenceToUniTask(token) ?? Task.CompletedTask
        : Hint(token);

    private void Drop(Drop drop) => Judge(drop.IsRight, drop.IsRight ? null : drop.Place?.Node.Get<Island>(), isCarried: true);

    /// <summary>Beside the answer and one more lies two more, or one less.</summary>
    private void AskForNumber() => quizs?.Ask(Target, _moveCount is 1 or 2 ? 2 : -1);

    private void Judge(bool isRight, Island? island, bool isCarried = false)
    {
        if (isRight)
        {
            Correct(isCarried).Forget();
            return;
        }
        island?.Node.ShakePlace(new(12, 8));
        Refuse(JumpSounds.WhyNot(island is null ? null : Array.IndexOf(customShareData.numberBlockList, island) + 1 - Target));
    }

    private void Refuse(string? reason)
    {
        SoundLoader.PlaySfxFromKey(JumpSounds.Wrong);
        Hero.State.PlayOnce("wrong");
        if (reason is not null)
            MissAndReply(reason).Forget();
        else if (Miss())
            (quizs is null ? ShowAnswer(Visit) : ShowNextMove(Visit)).Forget();
    }

    private async Task Correct(bool isCarried)
    {
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(JumpSounds.Right);
        quizs?.Hide();
        var island = AnswerBlock;
        _areaNumber = Target;
        if (++_moveCount < Jumps)
            Look(JumpSeconds);
        if (isCarried)
            await Pause(0.3f);
        else
        {
            Hero.State.PlayOnce("jump");
            SoundLoader.PlaySfxFromKey(JumpSounds.Jump);
            await Hero.Node.JumpTo(island.Landing.Position, JumpHeight, JumpSeconds).Finished(Visit);
        }
        customShareData.piece.MoveOn();
        island.Number.Look(NumeralLook.Glowing);
        island.Node.Pulse(1.2f);
        if (_moveCount == Jumps)
        {
            await Pause(SpokenNumber.Say(_areaNumber));
            await ClearStage();
            return;
        }
        AskForNumber();
        await GoOn(async () =>
        {
            await Pause(SpokenNumber.Say(_areaNumber));
            if (_moveCount == 1)
                await Say(MN474_SoundKey.kr_mn474_na3_06);
        }, quizs is null ? 0 : NumberChoice.AppearSeconds);
    }

    /// <summary>All islands are seen, and those on which the hero has been are counted once more.</summary>
    private async Task ClearStage()
    {
        Hero.State.Set(0, "clear", loop: true);
        customShareData.stageClear.PlayOnce(Hero.Node.Position);
        await Pause(MathF.Max(1, Hero.Call(Cry.Joy)));
        Game.Screen.MainCamera!.GoTo(new(default));
        if (IsLastStage)
            customShareData.ShowAll();
        await Pause(1);
        await Explain(closing, [.. Enumerable.Range(0, Jumps + 1).Select(i => customShareData.Block(start + (i * Step)).Node)]);
        CompleteStage();
    }

    /// <summary>Looks at the row from near, a little ahead of the hero.</summary>
    private void Look(float seconds) =>
        Game.Screen.MainCamera!.GoTo(new(new(MathF.Min(ViewX + (_moveCount * ViewPerJump), LastViewX), TopRow - (Index * RowHeight)), NearView, Seconds: seconds));
}
