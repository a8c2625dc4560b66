using Tovana.Contents.Math.MO618.Scripts;
using Tovana.Modules.Coloring;

namespace Tovana.Contents.Math.MO618;

/// <summary>Vuda has something to paint, and each thing waits for the paint with the answer to its sum.</summary>
public class MO618_Stage : ToolStage
{
    private const float PotsBelow = 500, RiseSeconds = 0.5f;

    public SkeletonRenderer pong = null!;
    public MO618_DrawPaper[] papers = [];
    public ParticleSystem clear = null!;

    protected sealed override IReadOnlyList<Node> Things => [.. papers.Select(static paper => paper.Node)];

    protected override bool IsUsedUp => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var tool in tools)
            tool.Node.LocalPosition -= new Vector3(0, PotsBelow, 0);
    }

    protected override async Task Tell()
    {
        await Pause(0.4f);
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.mn607_09_whoosh);
        foreach (var (i, tool) in tools.Index())
            tool.Node.MoveBy(new(0, PotsBelow), RiseSeconds).After(i * 0.12f).Ease(Ease.OutBack);
        await Explain($"stage_start_nar_{Index + 1}", [.. papers.Select(static paper => paper.Formula.Node), .. tools.Select(static tool => tool.look)]);
        if (IsFirstStage)
            await ShowNextMove(Visit);
    }

    protected override bool IsPainted(int thing) => papers[thing].IsPainted;

    protected override void Paint(int thing, Color color)
    {
        papers[thing].Paint(color);
        pong.State.PlayOnce("correct");
    }

    /// <summary>Reads the sum, and Vuda is glad.</summary>
    protected override async Task Name(int thing)
    {
        await papers[thing].Formula.Read(Visit);
        if (papers.All(static paper => paper.IsPainted))
            return;
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.canvasCorrect);
        pong.State.PlayOnce("correct");
        await Say($"characterCorrect_{1 + (thing % 2)}");
    }

    protected override void OnPick(PaintTool tool) => SoundLoader.PlaySfxFromKey(MO618_SoundKey.bucketSelect);

    protected override void PlayWrong()
    {
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.fail);
        pong.State.PlayOnce("wrong");
    }

    protected override void PlayBrush() => SoundLoader.PlaySfxFromKey(MO618_SoundKey.Draw);

    protected override async Task Finish()
    {
        NoReactionGuide?.StopDelayGuide();
        SoundLoader.PlaySfxFromKey(MO618_SoundKey.canvasClear);
        pong.State.Set(0, "clear", loop: true);
        foreach (var paper in papers)
            paper.Node.Pulse(1.08f, 1, 2);
        await Say(MO618_SoundKey.characterClear);
        clear.PlayOnce();
        await Task.WhenAll(Leave(), Say(MO618_SoundKey.stageClear));
        CompleteStage();
    }

    /// <summary>What becomes of the things when all are painted.</summary>
    protected virtual Task Leave() => Task.CompletedTask;
}
