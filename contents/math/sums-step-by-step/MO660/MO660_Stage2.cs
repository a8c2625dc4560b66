namespace Tovana.Contents.Math.MO660.Scripts;

/// <summary>Blocks of sand are taken from a ten.</summary>
public sealed class MO660_Stage2 : TakeAwayStage
{
    private const float CloseUpSeconds = 1, BreathSeconds = 0.5f, UntilNumber = 2;

    /// <summary>Beside the rows.</summary>
    public RowCounts counts = null!;

    protected override bool KeepsMistakes => false;

    protected override (float Wait, float Rise) BoxSeconds => (1, 1);

    protected override float TrembleSeconds => 0.8f;

    protected override (float Broken, float Full) LookSeconds => (2.5f, 0);

    protected override string SolvedKey => MO660_SoundKey.mn407_05_clear;

    protected override bool IsLastHeardTwice => true;

    protected override string GoneKey => MO660_SoundKey.kr_mo660_na7_23;

    /// <summary>First all there is, then the box, and then the wish.</summary>
    protected override async Task Greet()
    {
        await Bring();
        blocks.Node.Pulse(1.05f, 0.7f);
        friend.State.PlayOnce("greeting");
        await Say(round.Wish);
        await Pause(BreathSeconds);
    }

    protected override void AskToTouch() => GiveTask(round.Touch, blocks.Rods[0]);

    /// <summary>How many it shall be is written in the sum, too.</summary>
    protected override Task ShowTaking(CancellationToken token)
    {
        TakenNumber.Pulse(1.2f, 0.7f).After(UntilNumber);
        return ShowNextMove(token);
    }

    /// <summary>What is left of the ten and what lay beside it come together while that is said.</summary>
    protected override async Task CloseUp()
    {
        await Pause(1);
        var said = Say(round.Rest);
        await Task.WhenAll(blocks.Ones.Select((one, i) => one.MoveLocalTo(blocks.Place(i), CloseUpSeconds).Ease(Ease.InOutQuad).Finished(Visit)));
        SoundLoader.PlayFromKey(TakeAway_SoundKey.MM413_pluck_4);
        ShowCounts(round.Left);
        Burst(blocks.Node);
        await said;
    }

    protected override void Keep(LoosePiece piece)
    {
        base.Keep(piece);
        piece.Node.Pulse();
        Burst(piece.Node);
    }

    protected override Task TellParts()
    {
        counts.SwellInTurn();
        return base.TellParts();
    }

    protected override void ShowCounts(params ReadOnlySpan<int> rows) => counts.Show(rows);
}
