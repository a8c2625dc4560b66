namespace Tovana.Contents.Math.MO665;

/// <summary>Whoever was left beside the questions is still there. With the winner's help those must go, too.</summary>
public class MO665_Result : FennikArithmeticResult
{
    private const float ShrinkSeconds = 0.4f;

    public MO665_MiniMap side = null!;

    /// <summary>Who can still be there, the last one first.</summary>
    public IReadOnlyList<SkeletonRenderer> clearEnemies = [], failEnemies = [];

    public WaterJet beamAnim = null!;

    protected override void SetScene(bool isClear)
    {
        foreach (var (i, enemy) in (isClear ? clearEnemies : failEnemies).Index())
            enemy.Node.IsSwitchedOn = i < side.Left;
    }

    protected override async Task PlayClear()
    {
        await SprayRest(clearAnim[0].Figure);
        await base.PlayClear();
    }

    protected async Task SprayRest(SkeletonRenderer helper)
    {
        foreach (var enemy in clearEnemies.Where(static enemy => enemy.Node.IsSwitchedOn).Reverse())
        {
            helper.State.PlayOnce("Shot");
            await beamAnim.Spray(helper.Node.ExGetSeenMiddle(), enemy);
            await enemy.Node.ScaleTo(0, ShrinkSeconds).Finished(Lifetime.Token);
            enemy.Node.IsSwitchedOn = false;
        }
    }
}
