namespace Tovana.Contents.Math.MS401;

/// <summary>Lines have become shapes.</summary>
public sealed class MS401_ShapeStage : MatchStage
{
    private const float BoardSeconds = 1, ClothAfter = 0.65f, ViewSeconds = 3.2f;

    public RainEntry main = null!;

    /// <summary>Holds the pieces until they are taken.</summary>
    public Node board = null!;

    protected override float FillSeconds => 0.5f;

    /// <summary>The first one in the row.</summary>
    protected override Node? Shown => choices.Where(static choice => choice.Get<LoosePiece>() is { Place: null }).MinBy(static choice => choice.Position.X);

    public override void ActivateStage()
    {
        base.ActivateStage();
        main.ShowWayOut();
    }

    protected override void Fit()
    {
        Patter.Play(MS401_SoundKey.mn614_01_pop, after: 0.25f, apart: 0.13f, Visit).Forget();
        Rustle().Forget();
    }

    protected override Task Finish()
    {
        board.ExFadeActive(false, BoardSeconds);
        RainView.ComeNearer(after: BoardSeconds);
        return Pause(ViewSeconds);
    }

    /// <summary>The colour has run into the shape.</summary>
    private async Task Rustle()
    {
        await Wait.Seconds(ClothAfter, Visit);
        SoundLoader.PlaySfxFromKey(MS401_SoundKey.c0761_cloth5_4);
    }
}
