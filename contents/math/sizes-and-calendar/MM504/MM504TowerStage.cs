namespace Tovana.Contents.Math.MM504.Scripts;

/// <summary>Two cats on a cat tree. The child moves them as it likes, or brings one below the other.</summary>
public sealed class MM504TowerStage : CompareStage
{
    private const int Enough = 15, MovesToHint = 10;
    private const float FarAway = 1150, JumpSeconds = 0.83f, JumpHeight = 130, BesideTrunk = 115;

    /// <summary>What a cat does when it sits.</summary>
    private static readonly string[] s_moods = ["sit", "lie", "surprise"];

    public MM504Cat cat1 = null!, cat2 = null!;

    /// <summary>The boards, from below, and where both cats sit first.</summary>
    public DropPlace[] boards = [];
    public int start1, start2;

    private int _moveCount;

    /// <summary>Whether the child plays as it likes.</summary>
    private bool IsFree => main is not null;

    private bool IsRight => IsFree || cat1.Number < cat2.Number;

    /// <summary>Whoever has put the brown cat on the lowest board has no room below it.</summary>
    protected override string Cheer => !IsFree && !IsRight && cat2.Number == 0 ? MM504_SoundKey.NothingBelow : "";

    /// <summary>A cat that is let go beside the tree was moved, too: it sits on its old board again.</summary>
    protected override bool CountsSlips => true;

    protected override bool IsDone => _moveCount >= Enough || (!IsFree && IsRight);

    protected override async Task Run()
    {
        foreach (var cat in new[] { cat1, cat2 })
        {
            cat.OnBeginDragEvent += static (_, _) => Meow();
            cat.Moved += Judge;
            cat.Settled += () => cat.Figure.State.PlayOnce(Game.Random.Pick(s_moods));
        }
        foreach (var (number, board) in boards.Index())
            board.Wants = piece => piece == cat1 ? IsFree ? _moveCount == 0 && number == start2 : number < cat2.Number
                // Nothing is below the lowest board: from there the other cat has to go up again.
                : !IsFree && cat2.Number == 0 && number == start2;
        if (IsFree)
        {
            BeginTask(task);
            await Task.WhenAll(Come(cat1, start1, 3), Come(cat2, start2, 4.5f));
            OpenTurn(task);
        }
        else
        {
            await Task.WhenAll(Say(MM504_SoundKey.Stage3_Narration8), JumpUp());
            GiveTask(task);
        }
        ShowStep();
    }

    protected override void OnCreate()
    {
        var away = IsFree ? FarAway : BesideTrunk;
        cat1.Node.LocalPosition = new(-away, boards[0].Node.LocalPosition.Y, 0);
        cat2.Node.LocalPosition = new(away, boards[0].Node.LocalPosition.Y, 0);
        cat2.Figure.Skeleton.ScaleX = -1;
    }

    private static void Meow() => SoundLoader.PlaySfxFromKey(Game.Current.Random.Pick([MM504_SoundKey.Cat1, MM504_SoundKey.Cat2]));

    /// <summary>It comes running, and jumps up to its board.</summary>
    private async Task Come(MM504Cat cat, int board, float seconds)
    {
        Meow();
        cat.Figure.State.Set(0, "run", loop: true);
        await cat.Node.MoveTo(new Vector3(MathF.CopySign(BesideTrunk, cat.Node.Position.X), cat.Node.Position.Y, 0), seconds).Ease(Ease.Linear).Finished(Visit);
        cat.Figure.State.Set(0, "idle", loop: true);
        await Jump(cat, board);
    }

    /// <summary>One after the other, so that one sees which is higher.</summary>
    private async Task JumpUp()
    {
        await Jump(cat1, start1);
        await Jump(cat2, start2);
    }

    private async Task Jump(MM504Cat cat, int board)
    {
        if (board > 0)
            await cat.Node.JumpTo(boards[board].Node.Position, JumpHeight, JumpSeconds).Finished(Visit);
        cat.Sit(board);
    }

    /// <summary>Whoever has moved one cat sees that the other one can be carried, too.</summary>
    protected override Task ShowHint(CancellationToken token) =>
        IsFree && _moveCount > 0 && Array.Find(boards, board => board.IsFree && board != cat2.Place) is { } board
            ? HandGuideUtils.Drag(shareData?.HandGuide, cat2.Node.ExGetSeenMiddle(), board.Node.Position, 0.75f)!.SequenceToUniTask(token)
            : base.ShowHint(token);

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.StageClear);
        await Pause(2);
    }

    private void Judge()
    {
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.CatDrop);
        sides.Stop();
        _moveCount++;
        if (IsRight)
            Hit();
        else if (IsDone)
            Miss();
        else
            MissAndHelp();
        if (!IsDone)
            OfferEnd();
        Tell().Forget();
        // Who goes on playing hears and sees how to end.
        if (IsFree && _moveCount == MovesToHint)
            RemindOfEnd(Visit).Forget();
    }
}
