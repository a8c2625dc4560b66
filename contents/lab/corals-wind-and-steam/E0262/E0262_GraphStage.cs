using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Exp.E0262;

/// <summary>The child sorts the films into a graph, and everybody is glad when it has been read.</summary>
public sealed class E0262_GraphStage : VisualPlayStage
{
    private const int PraiseEvery = 3;
    private const float LookSeconds = 1.4f, RiseSeconds = 3.2f;

    private static readonly string[] s_praises = [E0262_SoundKey.Bimo5, E0262_SoundKey.Bimo6, E0262_SoundKey.Bimo7];

    private int _found;

    protected override Task Vanish(VisualTargetObject thing, Vector3 cell)
    {
        SoundLoader.PlaySfxFromKey(E0262_SoundKey.BubbleTouch);
        if (_found++ % PraiseEvery == 0)
            Praise().Forget();
        return base.Vanish(thing, cell);
    }

    protected override Tween FlyTo(Node icon, Vector3 cell) => CodingTweenUtils.CatmullromMove(icon, cell, centerRatio: 0.5f, centerHeightRatio: 0.2f);

    /// <summary>One sees the full graph, and then all columns rise at once.</summary>
    protected override async Task ReadChart()
    {
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(Chart_SoundKey.BarGraph3dRise2Nd);
        await chart.Rise(RiseSeconds);
        await Explain(analysis, [.. chart.Bars.Select(static bar => bar.Node)]);
    }

    protected override Task Leave()
    {
        SoundLoader.PlaySfxFromKey(E0262_SoundKey.QuizClear);
        Node.Effect(Particles.Confetti, order: 60).PlayOnce();
        return base.Leave();
    }

    /// <summary>As soon as the sign has been named or counted.</summary>
    private async Task Praise()
    {
        await SoundLoader.Quiet(Visit);
        SoundLoader.PlayFromKey(Game.Random.Pick(s_praises));
    }
}
