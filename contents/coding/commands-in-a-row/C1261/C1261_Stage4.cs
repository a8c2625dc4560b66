using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Coding.C1261;

/// <summary>Ten cards, one at a time: dogs to the one side, cats to the other.</summary>
public sealed class C1261_Stage4 : TeachStage
{
    private const float BackSeconds = 0.2f, LookAtThem = 1.06f;

    /// <summary>How many cards the robot knows.</summary>
    public NumberSign counter = null!;

    /// <summary>Show what goes where.</summary>
    public IReadOnlyList<Node> signs = [];

    private int _learned;

    protected override float SecondsAfterMistake => float.PositiveInfinity;

    /// <summary>A card on the wrong pile shakes there, and goes back.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var piece in table.cards.Select(static card => card.Node.Get<LoosePiece>()!))
        {
            piece.StaysWhenWrong = true;
            piece.Dropped += drop =>
            {
                if (!drop.IsRight)
                    Refuse(piece).Forget();
            };
            piece.Slipped += _ => ShowToRobot(piece);
        }
    }

    protected override Task Begin()
    {
        BeginTask(C1261_SoundKey.kr_c1261_pc_13, [.. signs]);
        return table.Deal(Visit);
    }

    protected override void Count(int learned)
    {
        _learned = learned;
        counter.Text = $"{learned}";
        counter.Node.Pulse();
    }

    /// <summary>It gets gladder with each second card, when it also says something.</summary>
    protected override Task Practise(LessonCard card)
    {
        robot.Rejoice(_learned / 2 * 2f / table.cards.Count);
        return Task.CompletedTask;
    }

    protected override Task Finish() => Say(C1261_SoundKey.kr_c1261_pc_16);

    /// <summary>It learns from the piles, so a card that is held before it has to go there first.</summary>
    private void ShowToRobot(LoosePiece piece)
    {
        if (robot.figure.Node.ExGetSeenArea()?.Contains(piece.Node.Position.AsVector2()) == true)
            SoundLoader.PlayFromKey(C1261_SoundKey.OnRobot);
    }

    private async Task Refuse(LoosePiece piece)
    {
        await CodingTweenUtils.DoShakeBlockPosition(piece.Node).Finished(Visit);
        await piece.GoHome(BackSeconds);
        // The reason says which of them it belongs to, or asks for that.
        foreach (var sign in signs)
            sign.Pulse(LookAtThem, 1, times: 4);
    }
}
