namespace Tovana.Contents.Math.MO665;

/// <summary>Each right answer gives the robot water for one of those who must go. With a wrong one somebody comes back.</summary>
public sealed class MO665_MiniMap : FennikArithmeticMiniMap
{
    private const float AimSeconds = 0.6f, HitSeconds = 0.5f, ShrinkSeconds = 0.5f;

    private bool _hasToldBack;

    /// <summary>Who must go, in this order.</summary>
    public IReadOnlyList<SkeletonRenderer> enemyAnim = [];

    public WaterJet beamAnim = null!;

    /// <summary>How many are still there.</summary>
    public int Left => enemyAnim.Count(static enemy => enemy.Node.IsSwitchedOn);

    public override void ResetGame()
    {
        base.ResetGame();
        foreach (var enemy in enemyAnim)
            Show(enemy, "Idle");
    }

    public override Task StartReady()
    {
        PlayCharacterAnimation("hand_to_gun");
        return Pause(1);
    }

    public override async Task MoveCharacter(bool isClear)
    {
        if (!isClear)
        {
            if (enemyAnim.LastOrDefault(static enemy => !enemy.Node.IsSwitchedOn) is { } back)
            {
                Show(back, "Show");
                await TellBack();
            }
        }
        else if (enemyAnim.FirstOrDefault(static enemy => enemy.Node.IsSwitchedOn) is { } target)
        {
            PlayCharacterAnimation("Shot");
            await Pause(AimSeconds);
            await beamAnim.Spray(miniAnim.Node.ExGetSeenMiddle(), target);
            await Pause(HitSeconds);
            await target.Node.ScaleTo(0, ShrinkSeconds).Finished(Lifetime.Token);
            target.Node.IsSwitchedOn = false;
        }
        PlayCharacterAnimation("Idle");
    }

    /// <summary>Once is enough: whoever has heard it looks there the next time.</summary>
    private async Task TellBack()
    {
        if (_hasToldBack)
            return;
        _hasToldBack = true;
        await Pause(SoundLoader.PlayFromKey(backLine));
    }

    private static void Show(SkeletonRenderer enemy, string animation)
    {
        (enemy.Node.LocalScale, enemy.Node.IsSwitchedOn) = (Vector3.One, true);
        enemy.State.PlayOnce(animation);
    }
}
