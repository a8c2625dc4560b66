namespace Tovana.Contents.Math.MO665;

/// <summary>A robot already sprays water at what it will have to do with.</summary>
public sealed class MO665_Intro : FennikArithmeticIntro
{
    private const float ShortestRest = 0.5f, LongestRest = 2, HitSeconds = 1, Breath = 0.5f;

    public IReadOnlyList<SkeletonRenderer> enemyAnim = [];

    /// <summary>The water for each of them.</summary>
    public IReadOnlyList<WaterJet> beamAnim = [];

    public override async Task GameStart()
    {
        anim.State.Set(0, "Attack", loop: true);
        foreach (var (enemy, beam) in enemyAnim.Zip(beamAnim))
            Tease(enemy, beam).Forget();
        await Pause(1);
        talkAnim!.PopUp();
        await Say(firstNarration);
        await Pause(Breath);
        await Say(secondNarration);
    }

    private async Task Tease(SkeletonRenderer enemy, WaterJet beam)
    {
        while (Node.IsActive)
        {
            await Pause(Game.Random.Range(ShortestRest, LongestRest));
            await beam.Spray(anim.Node.ExGetSeenMiddle(), enemy);
            await Pause(HitSeconds);
        }
    }
}
