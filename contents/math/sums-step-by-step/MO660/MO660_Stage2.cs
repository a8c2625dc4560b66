namespace Tovana.Contents.Math.MO660.Scripts;

/// <summary>Blocks of sand are taken from a ten.</summary>
public sealed class MO660_Stage2 : TakeAwayStage
{
    /// <summary>Beside the rows.</summary>
    public RowCounts counts = null!;

    protected override bool KeepsMistakes => false;

    protected override (float Wait, float Rise) BoxSeconds => (0, 1);

    protected override float TrembleSeconds => 0.8f;

    protected override string GoneKey => MO660_SoundKey.kr_mo660_na7_23;

    protected override Task Greet()
    {
        blocks.Node.Pulse(1.05f, 0.7f);
        return Task.CompletedTask;
    }

    protected override void Keep(LoosePiece piece)
    {
        base.Keep(piece);
        piece.Node.Pulse();
        Burst(piece.Node);
    }

    protected override void ShowCounts(params ReadOnlySpan<int> rows) => counts.Show(rows);
}
